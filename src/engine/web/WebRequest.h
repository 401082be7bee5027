// One HTTP transfer. It runs beside the game; its state changes only between frames. Look at it
// each frame or wait for it in a routine:
//
//   const auto web = WebRequest::post(address, form);
//   web->send();
//   co_await web->finished();
//   if (!web->failed()) read(web->text());
//
// What was sent goes on though nobody holds the request any more: drop it to fire and forget, call
// abort() to end it. Certificates are checked unless the address says http.
#pragma once

#include <memory>
#include <string>
#include <utility>
#include <vector>

#include "engine/lang/Delegate.h"
#include "engine/lang/Static.h"

class Form;
struct Wait;

class WebRequest : public std::enable_shared_from_this<WebRequest> {
 public:
  enum class State { Idle, Running, Done };

  static std::shared_ptr<WebRequest> get(std::string address);
  static std::shared_ptr<WebRequest> post(std::string address, const Form& form);
  static std::shared_ptr<WebRequest> post(std::string address, std::string body);
  static std::shared_ptr<WebRequest> put(std::string address, std::string body);

  // To be set before sending.
  void header(std::string_view name, std::string_view value);
  int timeout = 0;                      // whole seconds for all of the transfer; 0 for none
  int longestSilence = 60;              // whole seconds without a byte; 0 for any
  std::size_t longestReply = 64 << 20;  // bytes; a longer reply is a network error
  Action onDone;                        // called once, between frames; not after abort()

  void send();   // once for each request
  void abort();  // it is done then, with a network error

  State state() const { return state_; }
  bool done() const { return state_ == State::Done; }
  Wait finished();  // for routines

  // Downloads ask failed(): no whole reply, or an HTTP status of 400 and above. Who reads the
  // replies of such a status too asks networkError().
  bool failed() const { return networkError_ || status_ >= 400; }
  bool networkError() const { return networkError_; }
  const std::string& error() const { return error_; }  // why it failed; empty when it did not
  int status() const { return status_; }               // of HTTP; 0 without a reply
  const std::string& body() const { return body_; }    // the bytes, whatever the status
  std::string text() const;                            // the body as UTF-8

  // Moves all transfers on; the frame loop calls it. Headless frames take no time, but answers from
  // outside do: while a request runs or a socket awaits one, a frame lasts as long as it claims.
  static void poll();
  // At the end of the program: gives what was sent a last moment to leave.
  static void finishAll(double longestSeconds = 2);

 private:
  struct Transfer;
  class Client;
  WebRequest(std::string method, std::string address, std::string sent);
  void take(int result);
  void end(std::string networkError);

  std::string method_, address_, sent_, body_, error_;
  std::vector<std::pair<std::string, std::string>> headers_;
  State state_ = State::Idle;
  int status_ = 0;
  bool networkError_ = false;
  std::shared_ptr<Transfer> transfer_;  // while it runs
  static Static<Client> client_;
};
