#include "program.hpp"

int main() {
    Program().run();
}
