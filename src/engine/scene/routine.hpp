#pragma once
#include <coroutine>
#include <exception>
#include <functional>
#include <type_traits>
#include <utility>

// What a routine can wait for with co_await.
struct NextFrame {}; // resumes after the steps of the next frame
struct Seconds {
    float count; // real time, at least one frame
};
struct Until {
    std::function<bool()> met; // asked once a frame, from the next frame on
};

// A method that goes on over several frames:
//
//     Routine doorScript::Close() { Swing(1); co_await Seconds{0.3f}; Lock(); }
//     ...  run(Close());
//
// Its first stretch runs inside `run`; it ends with the component that runs it.
class Routine {
public:
    struct promise_type {
        enum Wait { ForFrame, ForTime, ForCondition } wait = ForFrame;
        float seconds = 0;
        std::function<bool()> met;
        std::exception_ptr error;

        Routine get_return_object() {
            return Routine(std::coroutine_handle<promise_type>::from_promise(*this));
        }
        std::suspend_always initial_suspend() noexcept { return {}; }
        std::suspend_always final_suspend() noexcept { return {}; }
        void return_void() {}
        void unhandled_exception() { error = std::current_exception(); }
        std::suspend_always await_transform(NextFrame) { return waitFor(ForFrame); }
        std::suspend_always await_transform(Seconds time) {
            seconds = time.count;
            return waitFor(ForTime);
        }
        std::suspend_always await_transform(Until condition) {
            met = std::move(condition.met);
            return waitFor(ForCondition);
        }

    private:
        std::suspend_always waitFor(Wait what) {
            wait = what;
            return {};
        }
    };

    Routine(Routine&& other) noexcept : handle_(std::exchange(other.handle_, {})) {}
    Routine& operator=(Routine&& other) noexcept {
        std::swap(handle_, other.handle_);
        return *this;
    }
    ~Routine() {
        if (handle_) handle_.destroy();
    }

    // Runs until the next wait. False when the routine has ended; throws what it threw.
    bool resume() {
        handle_.resume();
        if (handle_.promise().error) std::rethrow_exception(std::exchange(handle_.promise().error, nullptr));
        return !handle_.done();
    }
    const promise_type& state() const { return handle_.promise(); }

private:
    explicit Routine(std::coroutine_handle<promise_type> handle) : handle_(handle) {}
    std::coroutine_handle<promise_type> handle_;
};

template <class Host, class... Arguments> struct std::coroutine_traits<Routine, Host&, Arguments...> {
    static_assert((!std::is_reference_v<Arguments> && ...),
                  "a routine outlives its caller: take arguments by value");
    using promise_type = Routine::promise_type;
};
