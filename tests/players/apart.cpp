/*
 * Forks a child that runs the function and sends its string back through a pipe, while the parent
 * reads to the end and then judges the exit status. A crash, a signal or a short write gives no
 * string.
 */
#include "tests/players/apart.h"

#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <stdexcept>

namespace players {

namespace {

constexpr rlim_t HUNG_AFTER = 600;  // seconds of its own work, however busy the machine is

[[noreturn]] void answer(const std::function<std::string()>& ask, int pipe) noexcept {
  const rlimit limit = {HUNG_AFTER, HUNG_AFTER};
  setrlimit(RLIMIT_CPU, &limit);
  const std::string said = ask();
  _exit(write(pipe, said.data(), said.size()) != ssize_t(said.size()));
}

}  // namespace

std::optional<std::string> apart(const std::function<std::string()>& ask) {
  int ends[2];
  const pid_t process = pipe(ends) == 0 ? fork() : -1;
  if (process < 0) throw std::runtime_error("no new process can be started");
  if (process == 0) answer(ask, ends[1]);
  close(ends[1]);
  std::string said;
  char piece[4096];
  // Reading has to come before waitpid: a child with more to say than the pipe holds would block
  // in write for good.
  for (ssize_t size; (size = read(ends[0], piece, sizeof piece)) > 0;) said.append(piece, size_t(size));
  close(ends[0]);
  int status = 0;
  if (waitpid(process, &status, 0) < 0 || status != 0) return {};
  return said;
}

}  // namespace players
