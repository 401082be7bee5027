#include "backend/Gate.h"

#include <arpa/inet.h>
#include <httplib.h>
#include <malloc.h>
#include <poll.h>

#include <ctime>
#include <fstream>

#include "backend/BodyCodec.h"
#include "backend/Server.h"
#include "engine/store/Codecs.h"

namespace gate {

namespace {

constexpr std::size_t mostLinks = 300, longestHead = 64 << 10, longestBody = 2 << 20;
constexpr int deepest = 64, mostEntries = 500000;
constexpr std::size_t longestLog = 1 << 20;  // what went wrong in a game; no other text is as long

// A thread for each link that is open. Those that have ended leave theirs to the next.
class Threads : public httplib::TaskQueue {
 public:
  void enqueue(std::function<void()> task) override {
    const std::lock_guard lock(mutex_);
    tasks_.push_back(std::move(task));
    if (tasks_.size() > idle_ && threads_.size() < mostLinks)
      threads_.emplace_back([this] { work(); });
    wake_.notify_one();
  }
  void shutdown() override {
    {
      const std::lock_guard lock(mutex_);
      ended_ = true;
    }
    wake_.notify_all();
    for (std::thread& thread : threads_) thread.join();
  }

 private:
  void work() {
    std::unique_lock lock(mutex_);
    while (true) {
      ++idle_;
      wake_.wait(lock, [this] { return ended_ || !tasks_.empty(); });
      --idle_;
      if (tasks_.empty()) return;
      const std::function<void()> task = std::move(tasks_.front());
      tasks_.pop_front();
      lock.unlock();
      task();
      lock.lock();
    }
  }

  std::mutex mutex_;
  std::condition_variable wake_;
  std::deque<std::function<void()>> tasks_;
  std::vector<std::thread> threads_;
  std::size_t idle_ = 0;
  bool ended_ = false;
};

// Brings one request: its head, and then its body.
class Link : public httplib::Stream {
 public:
  explicit Link(int socket) : socket_(socket) {}

  void expect(std::size_t body) { left_ = body; }  // once the head is here
  void refuse() { isRefused_ = true; }
  bool isRefused() const { return isRefused_; }

  bool is_readable() const override { return taken_ < held_ || comes(POLLIN, toCome_); }
  bool is_writable() const override { return comes(POLLOUT, toGo_); }
  ssize_t read(char* to, std::size_t size) override {
    if (taken_ == held_) {
      if (!is_readable()) return -1;
      const ssize_t count = recv(socket_, block_.data(), block_.size(), 0);
      if (count <= 0) return count;
      held_ = count;
      taken_ = 0;
    }
    const std::size_t count = std::min(size, held_ - taken_);
    if (count > left_) return -1;
    std::copy_n(block_.begin() + taken_, count, to);
    taken_ += count;
    left_ -= count;
    return static_cast<ssize_t>(count);
  }
  ssize_t write(const char* bytes, std::size_t size) override {
    return is_writable() ? send(socket_, bytes, size, MSG_NOSIGNAL) : -1;
  }
  void get_remote_ip_and_port(std::string& ip, int& port) const override {
    address(getpeername, ip, port);
  }
  void get_local_ip_and_port(std::string& ip, int& port) const override {
    address(getsockname, ip, port);
  }
  socket_t socket() const override { return socket_; }

 private:
  using Clock = std::chrono::steady_clock;

  // All bytes together may be awaited for so long.
  bool comes(short event, double& seconds) const {
    const auto begun = Clock::now();
    pollfd waiting{socket_, event, 0};
    const bool is = seconds > 0 && poll(&waiting, 1, static_cast<int>(seconds * 1000)) > 0;
    seconds -= std::chrono::duration<double>(Clock::now() - begun).count();
    return is;
  }
  void address(decltype(getpeername)* end, std::string& ip, int& port) const {
    sockaddr_in found{};
    socklen_t size = sizeof(found);
    if (end(socket_, reinterpret_cast<sockaddr*>(&found), &size) != 0) return;
    ip = inet_ntoa(found.sin_addr);
    port = ntohs(found.sin_port);
  }

  const int socket_;
  mutable double toCome_ = 10, toGo_ = 60;  // seconds
  std::array<char, 4096> block_;
  std::size_t taken_ = 0, held_ = 0;  // of the block
  std::size_t left_ = longestHead;    // that may still come
  bool isRefused_ = false;
};

thread_local Link* link = nullptr;  // whose request this thread answers

// The library itself would read heads without end, and wait for a slow one as long as it takes.
class WebServer : public httplib::Server {
  bool process_and_close_socket(socket_t socket) override {
    bool goesOn = true;
    for (std::size_t left = keep_alive_max_count_; goesOn && left > 0; --left) {
      pollfd waiting{socket, POLLIN, 0};
      if (poll(&waiting, 1, static_cast<int>(keep_alive_timeout_sec_ * 1000)) <= 0) break;
      Link next(socket);
      link = &next;
      bool isLast = false;
      goesOn = process_request(next, left == 1, isLast, nullptr) && !isLast && !next.isRefused();
      link = nullptr;
    }
    shutdown(socket, SHUT_RDWR);
    return close(socket) == 0;
  }
};

// Counted before anything is built of it.
void needModestSize(std::string_view text) {
  if (text.size() > longestText) throw TooMuch("the text is too long");
  int depth = 0, entries = 0;
  std::size_t letters = 0;  // in these quotes
  bool quoted = false;
  for (std::size_t i = 0; i < text.size(); ++i) {
    const char letter = text[i];
    if (letter == '"') quoted = !quoted;
    if (quoted) {
      if (++letters > longestLog) throw TooMuch("a text in it is too long");
      i += letter == '\\';
      continue;
    }
    letters = 0;
    depth += (letter == '[' || letter == '{') - (letter == ']' || letter == '}');
    entries += letter == ',' || letter == '[' || letter == '{';
    if (depth > deepest) throw TooMuch("it is nested too deeply");
    if (entries > mostEntries) throw TooMuch("it has too many entries");
  }
}

// In bytes. Names are seen by others.
std::size_t longest(const std::string& name) {
  static const std::map<std::string, std::size_t> known = {
      {"nickname", 200}, {"role_name", 200}, {"username", 200},  {"email", 200},
      {"name", 200},     {"device_id", 200}, {"log", longestLog}};
  const auto one = known.find(name);
  return one == known.end() ? 4000 : one->second;
}

// Operations work for each entry of a list or record. Only what is kept or counted as it comes can
// be longer than a city has buildings.
bool isLong(const json& list, const std::string& name) {
  constexpr std::size_t usual = 2000;
  static const std::set<std::string> longOnes = {
      "playdata",   "battleReplayEvents",  "petCmds",     "cmds", "hurts",  // of replays
      "train_list", "train_complete_list", "instructions"};
  return list.size() > usual && !longOnes.contains(name);
}

void needShortParts(const json& value, const std::string& name) {
  if (value.is_string() ? value.get_ref<const std::string&>().size() > longest(name)
                        : value.is_structured() && isLong(value, name))
    throw TooMuch(fmt::format("{} is too long", forLog(name)));
  if (!value.is_structured()) return;
  for (const auto& [key, part] : value.items()) needShortParts(part, value.is_array() ? name : key);
}

}  // namespace

std::unique_ptr<httplib::Server> webServer() {
  // What large requests took is free again after them.
  mallopt(M_MMAP_THRESHOLD, 200 << 10);
  mallopt(M_ARENA_MAX, 4);
  auto web = std::make_unique<WebServer>();
  web->set_payload_max_length(longestBody);
  web->new_task_queue = [] { return new Threads; };
  return web;
}

static bool isOfGames(const httplib::Request& request) {
  for (const char* const name : {"Origin", "Transfer-Encoding", "Content-Encoding", "Range"}) {
    if (request.has_header(name)) return false;
  }
  // Browsers say "none" when their user has typed the address.
  const std::string site = request.get_header_value("Sec-Fetch-Site");
  const std::string host = request.get_header_value("Host");
  const std::string_view name = std::string_view(host).substr(0, host.find(':'));
  const bool bare = request.method == "GET" || request.method == "HEAD";
  return (site.empty() || site == "none") &&
         (name.empty() || name == "127.0.0.1" || name == "localhost") &&
         (bare || request.has_header("Content-Length"));
}

json parse(std::string_view text) {
  needModestSize(text);
  json value = json::parse(text, nullptr, false);
  if (value.is_discarded()) throw CodecError("the text is no JSON");
  needShortParts(value, "");
  return value;
}

json parsePacked(std::string_view body) {
  constexpr std::size_t usual = 200 << 10;
  try {
    return parse(bodies::unpack(body, usual));
  } catch (const CodecError&) {  // or it is longer
    static std::mutex turn;
    const std::lock_guard lock(turn);
    return parse(bodies::unpack(body, longestText));
  }
}

std::string field(const httplib::Request& request, const char* name) {
  const std::string value =
      request.has_file(name) ? request.get_file_value(name).content : request.get_param_value(name);
  if (!isUtf8(value)) throw TooMuch(fmt::format("{} is no text", name));
  needShortParts(value, name);
  return value;
}

int accountAt(int itsPort, int ownPort) {
  // Numbers of each link: the ends, as ADDRESS:PORT, its state, and after three more the account.
  const std::string its = fmt::format("0100007F:{:04X}", itsPort),
                    own = fmt::format("0100007F:{:04X}", ownPort);
  std::ifstream links("/proc/net/tcp");
  for (std::string line; std::getline(links, line);) {
    std::istringstream words(line);
    std::string number, from, to, state, queues, timer, retries;
    int account = -1;
    words >> number >> from >> to >> state >> queues >> timer >> retries >> account;
    if (from == its && to == own && state == "01") return account;
  }
  return -1;
}

bool lets(const httplib::Request& request) {
  if (!isOfGames(request)) {
    link->refuse();
    return false;
  }
  link->expect(longestBody);
  return true;
}

int asker() {
  std::string ip;
  int its = 0, own = 0;
  if (!link) return -1;
  link->get_remote_ip_and_port(ip, its);
  link->get_local_ip_and_port(ip, own);
  return accountAt(its, own);
}

double secondsOfWork() {
  timespec worked{};
  clock_gettime(CLOCK_THREAD_CPUTIME_ID, &worked);
  return double(worked.tv_sec) + double(worked.tv_nsec) / 1e9;
}

bool Tries::areLeft(const std::string& what) {
  std::erase_if(made_, [&](const auto& one) { return one.second.first + seconds_ < now(); });
  const auto made = made_.find({what, asker()});
  return made == made_.end() || made->second.number < most_;
}

void Tries::count(const std::string& what) {
  Made& made = made_[{what, asker()}];
  if (made.number++ == 0) made.first = now();
}

void Tries::forget(const std::string& what) { made_.erase({what, asker()}); }

std::string forLog(std::string_view text) {
  constexpr std::size_t enough = 300;
  return fmt::format("{:?}{}", text.substr(0, enough), text.size() > enough ? "..." : "");
}

}  // namespace gate
