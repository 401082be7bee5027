// A server on the loopback whose side of a talk is written in the test. Every connection runs it on
// a thread of its own, and an end of the link or of the test ends it.
#pragma once

#include <asio/ip/tcp.hpp>
#include <asio/read.hpp>
#include <asio/read_until.hpp>
#include <asio/write.hpp>
#include <list>
#include <thread>

class Peer {
 public:
  using Link = asio::ip::tcp::socket;

  explicit Peer(std::function<void(Link&)> talk)
      : acceptor_(context_, {asio::ip::address_v4::loopback(), 0}),
        port(acceptor_.local_endpoint().port()),
        accepting_([this, talk = std::move(talk)] { accept(talk); }) {}
  ~Peer() {
    ::shutdown(acceptor_.native_handle(), SHUT_RDWR);
    accepting_.join();
    for (Link& link : links_) ::shutdown(link.native_handle(), SHUT_RDWR);
    for (std::thread& talk : talks_) talk.join();
  }

 private:
  void accept(const std::function<void(Link&)>& talk) {
    for (;;) {
      asio::error_code error;
      Link link = acceptor_.accept(error);
      if (error) return;
      Link& kept = links_.emplace_back(std::move(link));
      talks_.emplace_back([&kept, talk] {
        try {
          talk(kept);
        } catch (const std::system_error&) {  // the other side has gone
        }
        asio::error_code ignored;
        kept.shutdown(Link::shutdown_both, ignored);
      });
    }
  }

  asio::io_context context_;
  asio::ip::tcp::acceptor acceptor_;
  std::list<Link> links_;
  std::vector<std::thread> talks_;

 public:
  const int port;
  std::string address(std::string_view path = "/") const {
    return fmt::format("http://127.0.0.1:{}{}", port, path);
  }

 private:
  std::thread accepting_;  // last: it uses all of the above
};

// A whole HTTP request: its head and, after the empty line, its body.
inline std::string readRequest(Peer::Link& link) {
  std::string request;
  const std::size_t head = asio::read_until(link, asio::dynamic_buffer(request), "\r\n\r\n");
  const std::size_t length = text::lower(request).find("content-length: ");
  if (length > head) return request;
  const std::size_t whole = head + std::stoul(request.substr(length + 16));
  if (request.size() < whole)
    asio::read(link, asio::dynamic_buffer(request), asio::transfer_exactly(whole - request.size()));
  return request;
}

// The link ends with it, and says so: nobody sends a further request into it.
inline void reply(Peer::Link& link, std::string_view status, std::string_view body) {
  asio::write(link, asio::buffer(fmt::format(
                        "HTTP/1.1 {}\r\nConnection: close\r\nContent-Length: {}\r\n\r\n{}", status,
                        body.size(), body)));
}
