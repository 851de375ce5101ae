#include "program.hpp"
#include <csignal>

int main() {
    // A full disk quota or a log that nobody reads any more spoils what is being written, not the company.
    for (int signal : {SIGXFSZ, SIGPIPE})
        std::signal(signal, SIG_IGN);
    Program().run();
}
