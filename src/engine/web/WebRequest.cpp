/*
 * Runs HTTP transfers beside the game on one curl multi handle that all requests share. send()
 * fills a Transfer with curl options and joins the client, whose list keeps the request alive
 * until it ends. Bytes move when poll() or finishAll() calls advance(), which hands each finished
 * transfer to take(); that stores status and body or an error, and end() takes the request off the
 * list. Callbacks run afterwards, from poll(), when the client's list is no longer being walked.
 */
#include "engine/web/WebRequest.h"

#include <curl/curl.h>

#include <chrono>

#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "engine/web/Form.h"
#include "engine/web/TcpSocket.h"

using RealTime = std::chrono::steady_clock;

// What the library needs of a request while it runs.
struct WebRequest::Transfer {
  CURL* const handle = curl_easy_init();
  curl_slist* headers = nullptr;
  char problem[CURL_ERROR_SIZE] = "";
  std::string reply;
  std::size_t longest = 0;
  bool again = false;  // this is its second attempt

  Transfer() = default;
  Transfer(const Transfer&) = delete;
  // The handle still points at the header list, so it goes first. By then leave() has taken it out
  // of the multi handle, as curl demands before a cleanup.
  ~Transfer() {
    curl_easy_cleanup(handle);
    curl_slist_free_all(headers);
  }
  template <class V>
  void set(CURLoption option, V value) {
    curl_easy_setopt(handle, option, value);
  }
  // The server ended a link that stood from an earlier request, before it had all of this one.
  bool brokeOldLink(CURLcode result) const {
    long newLinks = 0;
    curl_easy_getinfo(handle, CURLINFO_NUM_CONNECTS, &newLinks);
    return result == CURLE_SEND_ERROR && newLinks == 0;
  }
  static std::size_t receive(const char* bytes, std::size_t, std::size_t count, void* transfer) {
    auto& self = *static_cast<Transfer*>(transfer);
    // The reply never exceeds longest, so the subtraction cannot wrap. With longest 10 and 8 bytes
    // held, a piece of 3 is refused; curl then reports CURLE_WRITE_ERROR, which take() words as a
    // reply that is too long.
    if (count > self.longest - self.reply.size()) return 0;  // ends the transfer
    self.reply.append(bytes, count);
    return count;
  }
};

// All running requests.
class WebRequest::Client {
 public:
  Client() {
    curl_global_init(CURL_GLOBAL_DEFAULT);
    multi_ = curl_multi_init();
    curl_multi_setopt(multi_, CURLMOPT_MAX_HOST_CONNECTIONS,
                      32L);  // the others wait for their turn
  }
  ~Client() {
    while (!running_.empty()) leave(*running_.back());
    curl_multi_cleanup(multi_);
  }

  bool idle() const { return running_.empty(); }
  void join(std::shared_ptr<WebRequest> request) {
    curl_multi_add_handle(multi_, request->transfer_->handle);
    running_.push_back(std::move(request));
  }
  // Erasing may drop the last reference to the request, so it comes last and the request is not
  // touched afterwards.
  void leave(WebRequest& request) {
    curl_multi_remove_handle(multi_, request.transfer_->handle);
    request.transfer_ = nullptr;
    std::erase_if(running_, [&](const auto& one) { return one.get() == &request; });
  }

  // Waits until a request ends or the time is over; gives those that have ended.
  std::vector<std::shared_ptr<WebRequest>> advance(RealTime::time_point until) {
    using std::chrono::milliseconds;
    std::vector<std::shared_ptr<WebRequest>> ended;
    for (;;) {
      int count = 0;
      curl_multi_perform(multi_, &count);
      curl_multi_perform(multi_, &count);  // a new link is mostly there by now, and asks at once
      while (const CURLMsg* message = curl_multi_info_read(multi_, &count)) {
        const auto request = std::ranges::find_if(running_, [&](const auto& one) {
          return one->transfer_->handle == message->easy_handle;
        });
        // A transfer begun anew stays in running_ and is not reported as ended.
        if (sendAgain(*(*request)->transfer_, message->data.result)) continue;
        // The copy comes before take(), which erases the request from running_: that makes the
        // iterator invalid and might otherwise destroy the request in the middle of take().
        ended.push_back(*request);
        ended.back()->take(message->data.result);
      }
      // The cast cuts off fractions, so with 0.7 ms left this is 0 and the wait is over.
      const auto left = std::chrono::duration_cast<milliseconds>(until - RealTime::now());
      const bool socketWaits = TcpSocket::awaitsAnswer();
      if (!ended.empty() || (idle() && !socketWaits) || left <= milliseconds(0)) return ended;
      // curl does not watch the sockets of TcpSocket, so while one awaits an answer the pause is 1
      // ms and the loop asks again.
      const auto pause = socketWaits ? milliseconds(1) : left;
      curl_multi_poll(multi_, nullptr, 0, static_cast<int>(pause.count()), nullptr);
    }
  }

  // When the last poll() finished; the next one measures its frame from here.
  RealTime::time_point polled = RealTime::now();

 private:
  // Gives a request one more attempt on a new link, and only after the failure that brokeOldLink()
  // knows. Removing the handle and adding it again restarts the transfer with its options kept.
  bool sendAgain(Transfer& transfer, CURLcode result) {
    if (transfer.again || !transfer.brokeOldLink(result)) return false;
    transfer.again = true;
    // Bytes of the first attempt would otherwise stand before the new reply and count towards its
    // limit.
    transfer.reply.clear();
    transfer.set(CURLOPT_FRESH_CONNECT, 1L);
    curl_multi_remove_handle(multi_, transfer.handle);
    curl_multi_add_handle(multi_, transfer.handle);
    return true;
  }

  CURLM* multi_ = nullptr;
  std::vector<std::shared_ptr<WebRequest>> running_;
};

namespace {

// Addresses are put together from tables and messages; what no address may hold is escaped, and
// what is escaped already stays.
std::string escapedAddress(std::string_view address) {
  std::string made;
  for (const char c : text::trim(address)) {
    const auto byte = static_cast<unsigned char>(c);
    const bool allowed =
        byte > 0x20 && byte < 0x7F && std::string_view("\"<>\\^`{|}").find(c) == std::string::npos;
    // A space becomes %20 and the two UTF-8 bytes of é become %C3%A9. A percent sign is let
    // through, so %20 is not escaped twice.
    made += allowed ? std::string(1, c) : fmt::format("%{:02X}", byte);
  }
  return made;
}

// A line break in a header would start another header line. The cast matters where char is signed:
// bytes of UTF-8 from 0x80 up would be negative and count as controls.
bool hasControls(std::string_view text) {
  return std::ranges::any_of(text, [](char c) { return static_cast<unsigned char>(c) < 0x20; });
}

}  // namespace

Static<WebRequest::Client> WebRequest::client_;

WebRequest::WebRequest(std::string method, std::string address, std::string sent)
    : method_(std::move(method)), address_(escapedAddress(address)), sent_(std::move(sent)) {}

std::shared_ptr<WebRequest> WebRequest::get(std::string address) {
  // The constructor is private, so std::make_shared cannot reach it.
  return std::shared_ptr<WebRequest>(new WebRequest("GET", std::move(address), ""));
}
std::shared_ptr<WebRequest> WebRequest::post(std::string address, const Form& form) {
  auto made = post(std::move(address), form.encoded());
  // Replaces the type that the other post() has just set, since header() keeps one value for each
  // name.
  made->header("Content-Type", "application/x-www-form-urlencoded");
  return made;
}
std::shared_ptr<WebRequest> WebRequest::post(std::string address, std::string body) {
  std::shared_ptr<WebRequest> made(new WebRequest("POST", std::move(address), std::move(body)));
  made->header("Content-Type", "application/octet-stream");
  return made;
}
std::shared_ptr<WebRequest> WebRequest::put(std::string address, std::string body) {
  auto made = post(std::move(address), std::move(body));
  // All else stays as for a POST; send() adds the body the same way and then only swaps the verb.
  made->method_ = "PUT";
  return made;
}

void WebRequest::header(std::string_view name, std::string_view value) {
  if (hasControls(name) || hasControls(value)) {
    Log::warning("a web request leaves out the header {}: it holds a line break", name);
    return;
  }
  std::erase_if(headers_,
                [&](const auto& one) { return text::equalsIgnoringCase(one.first, name); });
  headers_.emplace_back(name, value);
}

void WebRequest::send() {
  // A request runs once: a second call does nothing, even after the first has ended.
  if (state_ != State::Idle) return;
  state_ = State::Running;
  transfer_ = std::make_shared<Transfer>();
  Transfer& transfer = *transfer_;
  transfer.longest = longestReply;
  for (const auto& [name, value] : headers_) {
    // For curl "Name;" means a header with an empty value, while "Name:" would mean leaving that
    // header out.
    const std::string line = value.empty() ? name + ";" : name + ": " + value;
    transfer.headers = curl_slist_append(transfer.headers, line.c_str());
  }
  // Keeps curl from sending "Expect: 100-continue" with larger bodies and waiting for the server's
  // go-ahead.
  transfer.headers = curl_slist_append(transfer.headers, "Expect:");

  transfer.set(CURLOPT_URL, address_.c_str());
  transfer.set(CURLOPT_DEFAULT_PROTOCOL, "https");
  // The network's proxy knows no server on this machine.
  if (address_.starts_with("http://127.0.0.1:")) transfer.set(CURLOPT_PROXY, "");
  transfer.set(CURLOPT_PROTOCOLS_STR, "http,https");
  transfer.set(CURLOPT_FOLLOWLOCATION, 1L);
  transfer.set(CURLOPT_MAXREDIRS, 10L);
  // A request that starts encrypted is not redirected to plain http. An address without a scheme
  // counts as encrypted too, because https is the default above.
  const bool open = text::lower(address_).starts_with("http:");
  transfer.set(CURLOPT_REDIR_PROTOCOLS_STR, open ? "http,https" : "https");
  if (method_ != "GET") {
    // The size is given because the body may hold zero bytes. curl does not copy the body: sent_
    // must stay unchanged until the transfer ends.
    transfer.set(CURLOPT_POSTFIELDSIZE_LARGE, static_cast<curl_off_t>(sent_.size()));
    transfer.set(CURLOPT_POSTFIELDS, sent_.data());
  }
  if (method_ == "PUT") transfer.set(CURLOPT_CUSTOMREQUEST, "PUT");
  transfer.set(CURLOPT_HTTPHEADER, transfer.headers);
  transfer.set(CURLOPT_TIMEOUT, static_cast<long>(std::max(timeout, 0)));
  if (longestSilence > 0) {
    transfer.set(CURLOPT_CONNECTTIMEOUT, static_cast<long>(longestSilence));
    // Less than 1 byte a second for longestSilence seconds ends the transfer, however long a
    // steady one may take.
    transfer.set(CURLOPT_LOW_SPEED_LIMIT, 1L);
    transfer.set(CURLOPT_LOW_SPEED_TIME, static_cast<long>(longestSilence));
  }
  transfer.set(CURLOPT_TCP_KEEPALIVE, 1L);
  transfer.set(CURLOPT_QUICK_EXIT, 1L);  // abort() does not wait for a host lookup
  transfer.set(CURLOPT_ERRORBUFFER, transfer.problem);
  transfer.set(CURLOPT_WRITEFUNCTION, &Transfer::receive);
  transfer.set(CURLOPT_WRITEDATA, &transfer);
  // Comes last, when all options are set. It needs a shared_ptr that owns the request, which the
  // factory functions provide.
  client_->join(shared_from_this());
}

void WebRequest::abort() {
  onDone = nullptr;
  if (state_ == State::Running) end("aborted");
}

// What came of the transfer, as the library sees it.
void WebRequest::take(int result) {
  if (result == CURLE_WRITE_ERROR)
    return end(fmt::format("the reply is longer than {} bytes", longestReply));
  if (result != CURLE_OK) {
    // Copied, because end() frees the transfer and its error buffer with it.
    const std::string problem = transfer_->problem;
    return end(problem.empty() ? curl_easy_strerror(static_cast<CURLcode>(result)) : problem);
  }
  long status = 0;
  curl_easy_getinfo(transfer_->handle, CURLINFO_RESPONSE_CODE, &status);
  status_ = static_cast<int>(status);
  // The reply too must be moved out before end() frees the transfer.
  body_ = std::move(transfer_->reply);
  end("");
  // Set after end(), which overwrites error_ and takes any text as a network error. So a 404 has
  // an error text and a body, but networkError() stays false.
  if (status_ >= 400) error_ = fmt::format("HTTP status {}", status_);
}

void WebRequest::end(std::string networkError) {
  state_ = State::Done;
  networkError_ = !networkError.empty();
  error_ = std::move(networkError);
  // Must stay the last step, since the list may hold the last reference to this request.
  client_->leave(*this);
}

Wait WebRequest::finished() {
  // The condition holds the request itself, so a routine can wait for one that nobody else keeps.
  return until([self = shared_from_this()] { return self->done(); });
}

std::string WebRequest::text() const {
  std::u32string characters = text::characters(body_);
  if (characters.starts_with(U'\uFEFF')) characters.erase(0, 1);  // a byte order mark
  return text::fromCharacters(characters);
}

void WebRequest::poll() {
  if (!client_.made() && !TcpSocket::awaitsAnswer()) return;
  // In a window the frame's time has gone by already; a headless frame still has to spend it.
  const std::chrono::duration<double> frame(Clock::realFrameTime());
  // With frames of 20 ms and 5 ms gone since the last poll, a headless frame waits up to 15 ms. If
  // the time has passed already, advance() makes one round without waiting.
  const auto end = client_->polled + std::chrono::duration_cast<RealTime::duration>(frame);
  const auto ended = client_->advance(end);
  client_->polled = RealTime::now();
  for (const auto& request : ended) {
    // The callback is taken out before it runs, so it cannot be called a second time.
    guarded("the end of a web request", [&] { std::exchange(request->onDone, nullptr)(); });
  }
}

// advance() returns as soon as something ends, hence the loop. What it returns is dropped, so
// onDone is not called here.
void WebRequest::finishAll(double longestSeconds) {
  if (!client_.made()) return;
  const std::chrono::duration<double> longest(longestSeconds);
  const auto end = RealTime::now() + std::chrono::duration_cast<RealTime::duration>(longest);
  while (!client_->idle() && RealTime::now() < end) client_->advance(end);
}
