/*
 * Plays the other side of real links: every Peer runs a function that reads a request and writes a
 * reply, often byte by byte, and the test checks what WebRequest makes of it. Most tests go
 * through finish, which sends and then runs frames until the request is done. The peers work
 * beside the test, so what both touch is atomic or a barrier and is declared before the Peer that
 * captures it.
 */
#include "engine/web/WebRequest.h"

#include <gtest/gtest.h>
#include <openssl/x509.h>

#include <asio/ssl.hpp>
#include <atomic>
#include <barrier>

#include "engine/time/FrameLoop.h"
#include "engine/web/Form.h"
#include "tests/engine/web/Peer.h"

using Request = std::shared_ptr<WebRequest>;

// True says only that the request has ended within the limit of 10, not that it went well; callers
// ask failed() or networkError() for that.
static bool finish(const Request& web) {
  web->send();
  return FrameLoop::runUntil([&] { return web->done(); }, 10);
}

TEST(WebRequest, SendsWhatItWasGiven) {
  // The reply's body is the request as it arrived, so body() below holds the request's own head
  // and body.
  Peer echo([](Peer::Link& link) { reply(link, "200 OK", readRequest(link)); });
  Form form;
  form.add("plat", "a b&c=d").add("site_id", 255).add("name", "Zoë");
  const std::string large(3'000'000, 'x');
  // An empty type means that none is checked. In the first address the braces, quotes and space
  // are escaped, while the %20 that is already there stays and does not become %2520. The binary
  // body needs its explicit length 2, or it would end at its zero byte.
  const struct {
    Request web;
    std::string line, type, body;
  } cases[] = {
      {WebRequest::get(echo.address("/a?v={\"k\": 1}%20")), "GET /a?v=%7B%22k%22:%201%7D%20", "",
       ""},
      {WebRequest::post(echo.address(), form), "POST / ", "application/x-www-form-urlencoded",
       "plat=a+b%26c%3Dd&site_id=255&name=Zo%C3%AB"},
      {WebRequest::post(echo.address(), std::string("\0\1", 2)), "POST / ",
       "application/octet-stream", std::string("\0\1", 2)},
      {WebRequest::put(echo.address(), large), "PUT / ", "application/json", large},
  };
  cases[3].web->header("content-type", "application/json");
  // Sent as it is, this line break would start a second header; no part of it may arrive.
  cases[3].web->header("X-Split", "1\r\nX-Smuggled: 1");
  for (const auto& [web, line, type, body] : cases) {
    ASSERT_TRUE(finish(web) && !web->failed()) << web->error();
    // The 4 takes in the blank line, so the body begins exactly at head.size().
    const std::string head = web->body().substr(0, web->body().find("\r\n\r\n") + 4);
    EXPECT_TRUE(head.starts_with(line)) << head;
    EXPECT_TRUE(type.empty() || text::lower(head).find("content-type: " + type) != head.npos);
    // Clients may ask leave for a large body with an Expect header, and this peer never grants it.
    EXPECT_EQ(head.find("Expect"), head.npos);
    EXPECT_EQ(head.find("Smuggled"), head.npos);
    EXPECT_TRUE(web->body().substr(head.size()) == body);
  }
}

TEST(WebRequest, AsksThisMachineWithoutTheProxyOfTheNetwork) {
  Peer here([](Peer::Link& link) { reply(link, "200 OK", readRequest(link)); });
  const Request web = WebRequest::get(here.address());
  setenv("http_proxy", "http://127.0.0.1:1", 1);
  // EXPECT rather than ASSERT, so that the variable is unset again even when this fails; otherwise
  // later tests would inherit the proxy.
  EXPECT_TRUE(finish(web));
  unsetenv("http_proxy");
  EXPECT_FALSE(web->failed()) << web->error();
}

TEST(WebRequest, TellsAnErrorStatusFromANetworkError) {
  // The three bytes before the text are the UTF-8 byte order mark, which text() leaves out.
  Peer missing([](Peer::Link& link) {
    readRequest(link);
    reply(link, "404 Not Found", "\xEF\xBB\xBFno such file");
  });
  const Request web = WebRequest::get(missing.address());
  ASSERT_TRUE(finish(web));
  EXPECT_TRUE(web->failed());
  EXPECT_FALSE(web->networkError());
  EXPECT_EQ(web->status(), 404);
  EXPECT_EQ(web->text(), "no such file");
  EXPECT_FALSE(web->error().empty());
}

TEST(WebRequest, IsSentAgainWhenTheServerEndsAnOldLink) {
  std::atomic<int> links = 0;
  Peer server([&](Peer::Link& link) {
    ++links;
    readRequest(link);
    asio::write(link, asio::buffer(std::string("HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n")));
    // Waits for the first byte of the next request on the same link. Lingering for 0 seconds then
    // makes close() reset the link, while most of the 20 MB are still to come.
    char first;
    link.read_some(asio::buffer(&first, 1));
    link.set_option(asio::socket_base::linger(true, 0));
    link.close();  // in the middle of the next request
  });
  const std::string large(20'000'000, 'x');
  for (int i = 0; i < 3; ++i) {
    const Request web = WebRequest::post(server.address(), large);
    ASSERT_TRUE(finish(web));
    EXPECT_FALSE(web->failed()) << web->error();
  }
  // The first request opens link 1. The second starts on it, is cut off and goes out again on link
  // 2; the third does the same from link 2 to link 3.
  EXPECT_EQ(links, 3);
}

// An HTTPS server with a certificate that nobody vouches for.
static void talkTls(Peer::Link& link) {
  const std::unique_ptr<EVP_PKEY, decltype(&EVP_PKEY_free)> key(EVP_EC_gen("P-256"), EVP_PKEY_free);
  const std::unique_ptr<X509, decltype(&X509_free)> certificate(X509_new(), X509_free);
  X509_gmtime_adj(X509_getm_notBefore(certificate.get()), 0);
  X509_gmtime_adj(X509_getm_notAfter(certificate.get()), 3600);
  X509_set_pubkey(certificate.get(), key.get());
  X509_NAME* name = X509_get_subject_name(certificate.get());
  X509_NAME_add_entry_by_txt(name, "CN", MBSTRING_ASC,
                             reinterpret_cast<const unsigned char*>("127.0.0.1"), -1, -1, 0);
  // Issuer and subject are the same, so the certificate vouches for itself. The signature covers
  // all fields and has to come last.
  X509_set_issuer_name(certificate.get(), name);
  X509_sign(certificate.get(), key.get(), EVP_sha256());
  asio::ssl::context context(asio::ssl::context::tls_server);
  SSL_CTX_use_certificate(context.native_handle(), certificate.get());
  SSL_CTX_use_PrivateKey(context.native_handle(), key.get());
  asio::ssl::stream<Peer::Link&> secure(link, context);
  // Throws when the client turns the certificate down, so the reply below is only for one that
  // accepts it.
  secure.handshake(asio::ssl::stream_base::server);
  std::string request;
  asio::read_until(secure, asio::dynamic_buffer(request), "\r\n\r\n");
  asio::write(secure, asio::buffer(std::string("HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n")));
}

TEST(WebRequest, EndsWithANetworkErrorWhenNoWholeReplyComes) {
  Peer closed([](Peer::Link&) {});
  Peer cut([](Peer::Link& link) {
    readRequest(link);
    asio::write(link,
                asio::buffer(std::string("HTTP/1.1 200 OK\r\nContent-Length: 9\r\n\r\nhalf")));
  });
  // The second read waits for a request that never comes and so keeps the link open without an
  // answer.
  Peer silent([](Peer::Link& link) {
    readRequest(link);
    readRequest(link);
  });
  // Without a Content-Length the body lasts as long as the link. The loop ends when a write throws
  // because the client has gone; ten blocks make exactly 1000000 bytes, the eleventh is too much.
  Peer endless([](Peer::Link& link) {
    readRequest(link);
    asio::write(link, asio::buffer(std::string("HTTP/1.1 200 OK\r\n\r\n")));
    for (const std::string block(100'000, 'x');;) asio::write(link, asio::buffer(block));
  });
  Peer tls(talkTls);
  // The reason is a piece of the expected error text: "5 bytes" are what is missing when 9 are
  // promised and the 4 of "half" come.
  const struct {
    std::string address, reason;
  } cases[] = {
      {closed.address(), "Empty reply"},
      {cut.address(), "5 bytes"},
      {silent.address(), "timed out"},
      {endless.address(), "longer than 1000000 bytes"},
      {fmt::format("https://127.0.0.1:{}/", tls.port), "certificate"},
      {"http://nothing.invalid/", "resolve"},
      {"file:///etc/hostname", "disabled"},
      {"", "URL"},
  };
  for (const auto& [address, reason] : cases) {
    const Request web = WebRequest::get(address);
    web->timeout = reason == "timed out" ? 1 : 0;
    web->longestReply = 1'000'000;
    ASSERT_TRUE(finish(web)) << address;
    EXPECT_TRUE(web->networkError() && web->failed()) << address;
    EXPECT_NE(web->error().find(reason), std::string::npos) << address << ": " << web->error();
    // Some peers did send a 200 and part of a body; nothing of an incomplete reply is passed on.
    EXPECT_EQ(web->status(), 0) << address;
    EXPECT_EQ(web->body(), "") << address;
  }
}

TEST(WebRequest, ManyRunAtOnceAndKeepTheirAnswersApart) {
  constexpr int count = 20;
  // Were fewer than 20 requests under way at once, the barrier would never open and runUntil below
  // would give up.
  std::barrier all(count);
  Peer peer([&](Peer::Link& link) {
    const std::string request = readRequest(link);
    all.arrive_and_wait();  // nobody gets an answer before everybody has asked
    reply(link, "200 OK", request.substr(0, request.find(" HTTP")));
  });
  std::vector<Request> webs;
  std::vector<int> ended;
  for (int i = 0; i < count; ++i) {
    webs.push_back(WebRequest::get(peer.address(fmt::format("/{}", i))));
    webs.back()->onDone = {Owner::always(), [&, i] { ended.push_back(i); }};
    webs.back()->send();
  }
  EXPECT_TRUE(FrameLoop::runUntil([&] { return ended.size() == count; }, 20));
  for (int i = 0; i < count; ++i) EXPECT_EQ(webs[i]->text(), fmt::format("GET /{}", i));
}

TEST(WebRequest, CanBeAbortedWhileItReceives) {
  std::atomic<bool> sending = false, left = false;
  Peer slow([&](Peer::Link& link) {
    readRequest(link);
    asio::write(link, asio::buffer(std::string("HTTP/1.1 200 OK\r\nContent-Length: 99\r\n\r\nx")));
    sending = true;
    char byte;
    asio::error_code error;
    // With an error code the read returns instead of throwing when the client leaves, so that left
    // is set.
    link.read_some(asio::buffer(&byte, 1), error);
    left = true;
  });
  const Request web = WebRequest::get(slow.address());
  web->onDone = {Owner::always(), [] { ADD_FAILURE() << "an aborted request calls nobody"; }};
  web->send();
  EXPECT_TRUE(FrameLoop::runUntil([&] { return sending.load(); }, 10));
  EXPECT_EQ(web->state(), WebRequest::State::Running);
  web->abort();
  EXPECT_TRUE(web->done() && web->networkError());
  // A frame in which a late onDone could still be called. The wait after it ends only when the
  // peer has seen the link close.
  FrameLoop::frame(0.01);
  while (!left) std::this_thread::yield();
}

TEST(WebRequest, WhatWasSentLeavesThoughNobodyWaits) {
  std::atomic<int> received = 0;
  Peer slow([&](Peer::Link& link) {
    readRequest(link);
    ++received;
    readRequest(link);  // and never answers
  });
  // The only pointer the test has is gone after this line; the request must keep itself alive.
  for (int i = 0; i < 3; ++i) WebRequest::put(slow.address(), "last words")->send();
  WebRequest::finishAll(0.5);  // or this would take as long as the peer is silent
  // A peer may count a little later than finishAll returns, so this looks again for up to 1000
  // times 10 ms.
  for (int i = 0; i < 1000 && received < 3; ++i)
    std::this_thread::sleep_for(std::chrono::milliseconds(10));
  EXPECT_EQ(received, 3);
}
