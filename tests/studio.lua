-- A company without a building, for tests: see studio.hpp.
files { "building/controllers" }
