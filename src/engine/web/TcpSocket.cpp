/*
 * Runs TCP links on one worker thread while the main thread looks at their state under a mutex.
 * Public calls post work to that thread, where a Link resolves, connects and then keeps one read
 * and at most one write going, each handler starting the next. Results come back through the
 * Link's guarded fields: received bytes, flags and a queue of errors. Handlers hold the Link by
 * shared_ptr, so it outlives its TcpSocket until the last of them is gone.
 */
#include "engine/web/TcpSocket.h"

#include <asio/ip/tcp.hpp>
#include <asio/post.hpp>
#include <asio/write.hpp>
#include <atomic>
#include <chrono>
#include <deque>
#include <thread>

using asio::ip::tcp;

namespace {

// A peer that floods the link, or reads nothing, does not fill the memory.
constexpr std::size_t mostReceived = 16 << 20, mostUnsent = 16 << 20;

using RealTime = std::chrono::steady_clock;
// One deadline shared by all sockets; the latest call from any of them replaces it. The default
// time point lies in the past and means that nothing is awaited.
std::atomic<RealTime::time_point> answerDue_;

void awaitAnswer(int seconds) { answerDue_ = RealTime::now() + std::chrono::seconds(seconds); }
void answerCame() { answerDue_ = RealTime::time_point(); }

// One thread serves all sockets.
class Worker {
 public:
  // The thread starts with the first call.
  static asio::io_context& context() {
    static Worker worker;
    return *worker.context_;
  }

 private:
  Worker() : thread_([this] { context_->run(); }) {}
  // Without stop(), join() would wait forever, since stays_ keeps run() from returning.
  ~Worker() {
    context_->stop();
    thread_.join();
  }
  // Never freed: that would wait for the end of a host lookup.
  asio::io_context* const context_ = new asio::io_context(1);
  // Keeps run() going while no socket has work. It is declared before thread_, so that it exists
  // when the thread starts.
  const asio::executor_work_guard<asio::io_context::executor_type> stays_{context_->get_executor()};
  std::thread thread_;
};

// Gives known errors a number and name that do not depend on the system: a refused connection is
// 10061 everywhere. An error outside the table keeps the system's number under the name
// "SocketError".
SocketError errorOf(const asio::error_code& error, std::string place) {
  static const struct {
    asio::error_code system;
    int code;
    const char* name;
  } known[] = {
      {asio::error::would_block, 10035, "WouldBlock"},
      {asio::error::invalid_argument, 10022, "InvalidArgument"},
      {asio::error::no_descriptors, 10024, "TooManyOpenSockets"},
      {asio::error::network_down, 10050, "NetworkDown"},
      {asio::error::network_unreachable, 10051, "NetworkUnreachable"},
      {asio::error::connection_aborted, 10053, "ConnectionAborted"},
      {asio::error::connection_reset, 10054, "ConnectionReset"},
      {asio::error::no_buffer_space, 10055, "NoBufferSpaceAvailable"},
      {asio::error::not_connected, 10057, "NotConnected"},
      {asio::error::broken_pipe, 10058, "Shutdown"},
      {asio::error::timed_out, 10060, "TimedOut"},
      {asio::error::connection_refused, 10061, "ConnectionRefused"},
      {asio::error::host_unreachable, 10065, "HostUnreachable"},
      {asio::error::host_not_found, 11001, "HostNotFound"},
      {asio::error::host_not_found_try_again, 11002, "TryAgain"},
  };
  for (const auto& [system, code, name] : known) {
    if (error == system) return {error.message(), code, name, std::move(place)};
  }
  return {error.message(), error.value(), "SocketError", std::move(place)};
}

}  // namespace

struct TcpSocket::Link : std::enable_shared_from_this<Link> {
  // Used on the worker thread only.
  tcp::resolver resolver{Worker::context()};
  tcp::socket socket{Worker::context()};
  std::array<char, 16384> block;
  // The front is the message being written. It must stay in place until its write ends, and
  // push_back on a deque does not move it.
  std::deque<std::string> unsent;

  std::mutex mutex;  // of all that follows
  bool connected = false, peerClosed = false, closed = false;
  std::string received;
  bool paused = false;  // reads on when what has come in was taken
  // Counts from send() on, before the worker has the message, until it is written.
  std::size_t unsentBytes = 0;
  std::deque<SocketError> errors;

  void fail(const asio::error_code& error, const char* place) {
    answerCame();
    const std::scoped_lock lock(mutex);
    // Closing aborts the operations under way; their errors end here and are not reported.
    if (closed) return;
    connected = false;
    errors.push_back(errorOf(error, place));
  }

  bool isClosed() {
    const std::scoped_lock lock(mutex);
    return closed;
  }
  void connect(const std::string& host, int port, Choose choose);
  void read();
  void write();
};

// Goes from lookup to choice to connection, each in the handler of the one before, then starts
// reading. A failure at any of these stages is reported as "connectCallback".
void TcpSocket::Link::connect(const std::string& host, int port, Choose choose) {
  const auto connected = [self = shared_from_this()](const asio::error_code& error) {
    if (error) return self->fail(error, "connectCallback");
    asio::error_code ignored;
    // Small messages leave at once instead of being gathered into larger packets.
    self->socket.set_option(tcp::no_delay(true), ignored);
    {
      const std::scoped_lock lock(self->mutex);
      // close() may have been called while the connection was being made; the link must not appear
      // connected after that.
      self->connected = !self->closed;
    }
    answerCame();
    self->read();
  };
  const auto found = [=, self = shared_from_this()](asio::error_code error, const auto& hosts) {
    if (self->isClosed()) return;  // connecting would open it again
    std::vector<HostAddress> all;
    for (const auto& one : hosts) {
      const asio::ip::address address = one.endpoint().address();
      all.push_back({address.to_string(), address.is_v6()});
    }
    asio::ip::address chosen;
    // Checked before the cast below, which would turn 70000 into port 4464. An error of the lookup
    // itself takes precedence.
    if (!error && (port <= 0 || port > 65535)) error = asio::error::invalid_argument;
    // An empty or malformed choice sets error here, so nothing is connected.
    if (!error) chosen = asio::ip::make_address(choose(all), error);
    if (error) return self->fail(error, "connectCallback");
    self->socket.async_connect({chosen, static_cast<asio::ip::port_type>(port)}, connected);
  };
  // Without an address of its own in a family, this device reaches no host in it.
  resolver.async_resolve(host, "", tcp::resolver::address_configured, found);
}

// Just one read may be under way, since they share block. The handler starts the next one, unless
// the peer has closed or 16 MiB wait to be taken; in the latter case receive() starts it again.
void TcpSocket::Link::read() {
  const auto came = [self = shared_from_this()](const asio::error_code& error, std::size_t count) {
    // The end of the stream is no failure: it sets peerClosed below and leaves connected as it is.
    if (error && error != asio::error::eof) return self->fail(error, "receiveCallback");
    answerCame();
    {
      const std::scoped_lock lock(self->mutex);
      self->received.append(self->block.data(), count);
      self->peerClosed = error == asio::error::eof;
      self->paused = self->received.size() >= mostReceived;
      if (self->peerClosed || self->paused) return;
    }
    self->read();
  };
  socket.async_read_some(asio::buffer(block), came);
}

// Sends the front message whole, then goes on with the next. Two writes at once could mix their
// bytes, as async_write may send a message in several parts. After an error the chain ends.
void TcpSocket::Link::write() {
  const auto left = [self = shared_from_this()](const asio::error_code& error, std::size_t count) {
    if (error) return self->fail(error, "sendCallback");
    {
      const std::scoped_lock lock(self->mutex);
      self->unsentBytes -= count;
    }
    self->unsent.pop_front();
    if (!self->unsent.empty()) self->write();
  };
  asio::async_write(socket, asio::buffer(unsent.front()), left);
}

TcpSocket::TcpSocket() : link_(std::make_shared<Link>()) {}
TcpSocket::~TcpSocket() { close(); }

void TcpSocket::connect(const std::string& host, int port, Choose choose) {
  awaitAnswer(10);
  // Captures copies of the arguments and a share of the Link, because the work runs after this
  // call has returned.
  asio::post(Worker::context(), [=, link = link_] { link->connect(host, port, choose); });
}

bool TcpSocket::connected() const {
  const std::scoped_lock lock(link_->mutex);
  return link_->connected;
}
bool TcpSocket::peerClosed() const {
  const std::scoped_lock lock(link_->mutex);
  return link_->peerClosed;
}

// Refuses a message at once when the link is not connected or the unsent bytes would exceed 16
// MiB: with 10 MiB waiting, one of 7 MiB gives "NoBufferSpaceAvailable" and the link stays up.
// After close() it is dropped without an error.
void TcpSocket::send(std::string message) {
  {
    const std::scoped_lock lock(link_->mutex);
    const bool fits = link_->unsentBytes + message.size() <= mostUnsent;
    if (!link_->connected || !fits) {
      const asio::error_code error =
          fits ? asio::error::not_connected : asio::error::no_buffer_space;
      if (!link_->closed) link_->errors.push_back(errorOf(error, "sendMessage"));
      return;
    }
    // Reserved under the same lock as the check, so that further calls see it before the worker
    // gets to run.
    link_->unsentBytes += message.size();
  }
  awaitAnswer(1);
  asio::post(Worker::context(), [link = link_, message = std::move(message)]() mutable {
    link->unsent.push_back(std::move(message));
    // More than one means that a write is under way, whose handler will come to this message.
    if (link->unsent.size() == 1) link->write();
  });
}

std::string TcpSocket::receive() {
  const std::scoped_lock lock(link_->mutex);
  // Clearing the flag here makes sure that a pause is followed by one new read, however often this
  // is called.
  if (std::exchange(link_->paused, false)) {
    asio::post(Worker::context(), [link = link_] { link->read(); });
  }
  return std::exchange(link_->received, {});
}

std::optional<SocketError> TcpSocket::nextError() {
  const std::scoped_lock lock(link_->mutex);
  if (link_->errors.empty()) return std::nullopt;
  SocketError oldest = std::move(link_->errors.front());
  link_->errors.pop_front();
  return oldest;
}

// Marks the link closed first, so that handlers still to come report nothing, and leaves the
// socket itself to the worker thread, which alone may touch it. Bytes already received can still
// be taken.
void TcpSocket::close() {
  {
    const std::scoped_lock lock(link_->mutex);
    // A second call does nothing, such as the destructor's after an explicit close.
    if (std::exchange(link_->closed, true)) return;
    link_->connected = false;
    link_->errors.clear();
  }
  answerCame();
  asio::post(Worker::context(), [link = link_] {
    asio::error_code ignored;
    link->resolver.cancel();
    // Fails when no connection was made, which does not matter here.
    link->socket.shutdown(tcp::socket::shutdown_both, ignored);
    link->socket.close(ignored);
  });
}

bool TcpSocket::awaitsAnswer() { return RealTime::now() < answerDue_.load(); }
