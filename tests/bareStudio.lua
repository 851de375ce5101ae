-- A company without a building, for tests: see bareStudio.hpp.
files { "building/controllers" }
