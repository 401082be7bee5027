/*
 * Drives TcpSocket against a Peer on the loopback whose side is written in each test. The link
 * works on other threads, so results are polled: connect and send return nothing to check, and
 * what became of them is read from connected, receive and nextError. Covered are the order of
 * data, the ways a link fails or ends, holding back a fast sender, and closing at odd moments.
 */
#include "engine/web/TcpSocket.h"

#include <gtest/gtest.h>

#include "engine/time/FrameLoop.h"
#include "tests/engine/web/Peer.h"

// Picks from the addresses that the host name gave; the list must not be empty.
static std::string first(const std::vector<HostAddress>& addresses) { return addresses[0].text; }

// The link lives on another thread, so this waits in real time.
static bool happens(const std::function<bool()>& condition) {
  // Tries at once and then about every millisecond, so it gives up after 10 s at the earliest.
  for (int i = 0; i < 10'000; ++i) {
    if (condition()) return true;
    std::this_thread::sleep_for(std::chrono::milliseconds(1));
  }
  return false;
}

// Returns what has come even if the time runs out, so callers have to check the result.
static std::string receive(TcpSocket& socket, std::size_t count) {
  std::string all;
  happens([&] {
    all += socket.receive();
    return all.size() >= count;
  });
  return all;
}

TEST(TcpSocket, KeepsMessagesWholeAndInOrder) {
  Peer echo([](Peer::Link& link) {
    char block[5000];
    // Has no exit of its own: read_some throws when the link ends, and Peer catches that.
    for (;;) asio::write(link, asio::buffer(block, link.read_some(asio::buffer(block))));
  });
  TcpSocket socket;
  socket.connect("localhost", echo.port, first);
  EXPECT_TRUE(happens([&] { return socket.connected(); }));
  std::string sent;
  for (int i = 0; i < 200; ++i) {
    // Lengths grow from 1 to 7364 bytes, and from message 136 on they exceed the 5000 bytes of the
    // echo's block, so they come back in pieces.
    const std::string message(1 + i * 37 % 20'000, static_cast<char>('a' + i % 26));
    sent += message;
    socket.send(message);
  }
  EXPECT_TRUE(receive(socket, sent.size()) == sent);
  EXPECT_FALSE(socket.nextError());
}

TEST(TcpSocket, APeerThatGoesAwayIsSilenceUntilTheNextSend) {
  Peer brief([](Peer::Link& link) { asio::write(link, asio::buffer("bye", 3)); });
  TcpSocket socket;
  socket.connect("127.0.0.1", brief.port, first);
  EXPECT_TRUE(happens([&] { return socket.peerClosed(); }));
  EXPECT_EQ(socket.receive(), "bye");
  EXPECT_TRUE(socket.connected());
  EXPECT_FALSE(socket.nextError());
  std::optional<SocketError> error;
  // Sends repeatedly, because the first write to a link that the other side has closed can still
  // succeed.
  EXPECT_TRUE(happens([&] {
    socket.send("anyone?");
    error = socket.nextError();
    return error.has_value();
  }));
  EXPECT_EQ(error->place, "sendCallback");
  EXPECT_FALSE(socket.connected());
}

TEST(TcpSocket, TellsWhyNoLinkStands) {
  int closedPort = 0;
  {
    // The temporary Peer is gone at the end of this statement, which leaves a port number where
    // nobody listens.
    closedPort = Peer([](Peer::Link&) {}).port;
  }
  const auto none = [](const std::vector<HostAddress>&) { return std::string(); };
  // The last port is the closed one plus 65536. Cut to 16 bits it would be that port again and
  // give ConnectionRefused, so the expected name shows that the range is checked.
  const struct {
    std::string host;
    int port;
    TcpSocket::Choose choose;
    int code;
    std::string name;
  } cases[] = {
      {"127.0.0.1", closedPort, first, 10061, "ConnectionRefused"},
      {"nothing.invalid", closedPort, first, 11001, "HostNotFound"},
      {"127.0.0.1", closedPort, none, 10022, "InvalidArgument"},
      {"127.0.0.1", 65536 + closedPort, first, 10022, "InvalidArgument"},
  };
  for (const auto& [host, port, choose, code, name] : cases) {
    TcpSocket socket;
    socket.connect(host, port, choose);
    std::optional<SocketError> error;
    ASSERT_TRUE(happens([&] { return (error = socket.nextError()).has_value(); }));
    EXPECT_EQ(error->code, code) << error->message;
    EXPECT_EQ(error->name, name);
    EXPECT_EQ(error->place, "connectCallback");
    EXPECT_FALSE(socket.connected());
  }
}

TEST(TcpSocket, HoldsBackAPeerThatFloodsIt) {
  constexpr std::size_t all = 40'000'000;
  std::atomic<std::size_t> left = 0;
  Peer flood([&](Peer::Link& link) {
    // Counts a block only after its write has returned, so the number stands still while the peer
    // is blocked.
    for (const std::string block(100'000, 'x'); left < all; left += block.size())
      asio::write(link, asio::buffer(block));
  });
  TcpSocket socket;
  socket.connect("127.0.0.1", flood.port, first);
  std::size_t before = 0;
  happens([&] {  // until the peer stands still
    std::this_thread::sleep_for(std::chrono::milliseconds(50));
    // Stands still means the same count twice, 50 ms apart; the check for more than 0 keeps a peer
    // that has not begun from passing as blocked.
    return left > 0 && std::exchange(before, left.load()) == left;
  });
  EXPECT_LT(left, all);
  // Once the socket is read, the held peer goes on and not a byte is missing.
  EXPECT_EQ(receive(socket, all).size(), all);
}

TEST(TcpSocket, MayBeClosedAtAnyMoment) {
  std::atomic<int> standing = 0;
  Peer silent([&](Peer::Link& link) {
    ++standing;
    char block[99];
    // Reading with an error code instead of an exception makes sure that the count below goes down
    // again.
    asio::error_code error;
    while (!error) link.read_some(asio::buffer(block), error);
    --standing;
  });
  for (int i = 0; i < 300; ++i) {
    TcpSocket socket;
    socket.connect("127.0.0.1", silent.port, first);
    // Waits from 0 to 299 microseconds move the close through different moments of connecting.
    std::this_thread::sleep_for(std::chrono::microseconds(i));
    socket.send("x");
    socket.close();
    EXPECT_FALSE(socket.connected());
    socket.send("x");
    EXPECT_FALSE(socket.nextError());
  }
  // Links accepted late may not have been counted yet, and a count of 0 would then come too early.
  std::this_thread::sleep_for(std::chrono::milliseconds(20));
  EXPECT_TRUE(happens([&] { return standing == 0; }));
}

// The peer takes 200 ms of real time to answer, so runUntil must not rush through its frames
// faster than that.
TEST(TcpSocket, HeadlessFramesLeaveTimeForAnAnswer) {
  Peer slow([](Peer::Link& link) {
    char byte;
    link.read_some(asio::buffer(&byte, 1));
    std::this_thread::sleep_for(std::chrono::milliseconds(200));
    asio::write(link, asio::buffer(&byte, 1));
  });
  TcpSocket socket;
  socket.connect("127.0.0.1", slow.port, first);
  EXPECT_TRUE(FrameLoop::runUntil([&] { return socket.connected(); }, 5));
  socket.send("x");
  EXPECT_TRUE(FrameLoop::runUntil([&] { return socket.receive() == "x"; }, 5));
}
