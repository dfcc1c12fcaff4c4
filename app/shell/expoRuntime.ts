// Loads code on demand and gives phones what browsers have of themselves: all else builds on it.
import 'expo';
