// The socket of the TCP link against servers that send commands in pieces, or nonsense.
#include <gtest/gtest.h>

#include "net/commands/Ccmd10000.h"
#include "net/commands/Scmd10000.h"
#include "net/link/RefSocket.h"
#include "net/link/ZVLog.h"
#include "net/link/ZVReflector.h"
#include "net/link/ZVSocket.h"
#include "tests/engine/store/Logged.h"
#include "tests/engine/web/Peer.h"

using protocol::s2c::Scmd31003;
using ZVChat::ASocket;
using ZVChat::ZVLog;
using ZVChat::ZVReflector;

namespace {

// Sends this and then stays there, as a server does.
void sendAndStay(Peer::Link& link, const std::string& bytes) {
  asio::write(link, asio::buffer(bytes));
  // The loop has no exit of its own. It blocks while the game is connected, and read_some throws
  // once the link ends. So the server never closes first, and a closed socket in a test is the
  // game's own doing.
  for (char byte;;) link.read_some(asio::buffer(&byte, 1));
}

// Builds an Scmd31003 by hand, so that the socket is not tested with the project's own writer. The
// ten bytes besides the text are the size (4), the id 0x791B (2), a number (2) and the text length
// (2): notice("a") has 11 bytes. The upper half of the size is fixed at zero.
std::string notice(const std::string& text) {
  const int length = static_cast<int>(text.size());
  const auto low = [](int value) { return static_cast<char>(value); };
  return std::string{0, 0, low((length + 10) >> 8), low(length + 10), 0x79, 0x1B,
                     0, 1, low(length >> 8),        low(length)} +
         text;
}

// A socket with an observer that writes down what it hears.
struct Heard {
  // The class must be registered before anything arrives; otherwise notices would come as plain
  // commands and the log would show 31003 instead of their texts.
  Heard() {
    ZVReflector::Instance()->setMessageType(typeOf<ZVMessage>());
    ZVReflector::Instance()->addRecvType(31003, typeOf<Scmd31003>());
    EXPECT_TRUE(listen(this, ""));
  }
  // What it hears it passes on, unless it is the text "mine".
  bool listen(Owner key, const std::string& mark) {
    const auto connected = [=, this](ASocket*) {
      log += mark + "connected ";
      return true;
    };
    // Writes the text into the log before it acts on it, so "close" and "throw" show up there too.
    // Returning false keeps the command from the observers that come later.
    const auto received = [=, this](const std::shared_ptr<ZVMessage>& command, ASocket*) {
      const auto* known = dynamic_cast<const Scmd31003*>(command.get());
      const std::string text = known ? known->b_gm_message : std::to_string(command->protocol);
      log += mark + text + " ";
      if (text == "close") socket.close();
      if (text == "throw") throw std::runtime_error("an observer fails");
      return text != "mine";
    };
    const auto failed = [=, this](const SocketError& error, ASocket*) {
      log += mark + error.place + " ";
    };
    return socket.AddListener(key, {key, connected}, {key, received}, {key, failed});
  }
  // Gives the network up to 5000 rounds of about a millisecond, but stops once the log is as long
  // as expected. The three further updates let surplus events appear, which would then spoil the
  // comparison.
  bool hears(const std::string& wanted) {
    for (int i = 0; i < 5000 && log.size() < wanted.size(); ++i) {
      std::this_thread::sleep_for(std::chrono::milliseconds(1));
      socket.update();
    }
    for (int i = 0; i < 3; ++i) socket.update();
    return log == wanted;
  }

  RefSocket socket;
  std::string log;
};

}  // namespace

TEST(ZVSocket, CutsTheStreamIntoCommands) {
  const std::string longOne(3000, 'x');
  const std::string stream = notice("a") + notice("b") + notice(longOne) + notice("c");
  // The stream goes out whole, in sevens and byte by byte. The notices for "a" and "b" have 11
  // bytes, so sevens cut through them, and single bytes split even the leading size.
  for (const std::size_t piece : {stream.size(), std::size_t{7}, std::size_t{1}}) {
    Peer server([&](Peer::Link& link) {
      // Without this the system may gather small writes into larger packets, and the pieces would
      // not arrive as pieces.
      link.set_option(asio::ip::tcp::no_delay(true));
      for (std::size_t i = 0; i < stream.size(); i += piece) {
        asio::write(link, asio::buffer(stream.substr(i, piece)));
        // Only the start is slowed down, which covers two whole notices and most of the third
        // one's head. Pausing after each of the 3043 single bytes would take over six seconds,
        // longer than hears waits.
        if (i < 30) std::this_thread::sleep_for(std::chrono::milliseconds(2));
      }
      sendAndStay(link, "");
    });
    Heard game;
    game.socket.connect("127.0.0.1", server.port);
    EXPECT_TRUE(game.hears("connected a b " + longOne + " c ")) << piece << game.log;
  }
}

TEST(ZVSocket, ObserversHearInTheirOrder) {
  const Provoked errors({"an observer fails"});
  Peer server([](Peer::Link& link) {
    sendAndStay(link, notice("mine") + notice("throw") + notice("yours"));
  });
  Heard game;
  // Only the address of this variable matters, as a key that differs from the first observer's.
  const char second = 0;
  EXPECT_TRUE(game.listen(&second, "2"));
  EXPECT_FALSE(game.listen(&second, "again"));
  game.socket.connect("127.0.0.1", server.port);
  // One that fails ends the way of that command only.
  EXPECT_TRUE(game.hears("connected 2connected mine throw yours 2yours ")) << game.log;
  EXPECT_TRUE(game.socket.removeListener(&second));
  // A removal is carried out by the next update; until then the key counts as taken.
  EXPECT_FALSE(game.listen(&second, "too soon"));
  game.socket.update();
  EXPECT_TRUE(game.listen(&second, "3"));
}

TEST(ZVSocket, ADestroyedObserverIsNotInTheWay) {
  Peer server([](Peer::Link& link) { sendAndStay(link, notice("a")); });
  Heard game;
  game.socket.removeListener(&game);
  {
    // The observer belongs to this object and is never removed. After the block its owner is gone,
    // so the log must show no "screen " and the second observer must still hear everything.
    struct Screen : Object {
      Screen() = default;
    } screen;
    EXPECT_TRUE(game.listen(&screen, "screen "));
  }
  const char second = 0;
  EXPECT_TRUE(game.listen(&second, ""));
  game.socket.connect("127.0.0.1", server.port);
  EXPECT_TRUE(game.hears("connected a ")) << game.log;
}

TEST(ZVSocket, MayBeClosedByAnObserver) {
  Peer server([](Peer::Link& link) { sendAndStay(link, notice("close") + notice("b")); });
  Heard game;
  game.socket.connect("127.0.0.1", server.port);
  // Both notices were sent in one write, but "b" must not be delivered once the observer has
  // closed the socket.
  EXPECT_TRUE(game.hears("connected close ")) << game.log;
  EXPECT_FALSE(game.socket.Connected());
}

TEST(ZVSocket, LivesWithNonsense) {
  const Provoked errors({"that link is given up", "more bytes are expected"});
  // In the first two rows the leading size is right, so the socket finds the next command even
  // though a text claims 32767 bytes or the id is unknown. Sizes of 0, -1 and 2147483647 leave no
  // way to tell where the next command starts, so the link is closed and "c" is never heard.
  const struct {
    std::string bytes, heard;
    bool stays;
  } cases[] = {
      {notice("a").substr(0, 8) +
           std::string("\x7f\xff"
                       "b",
                       3) +
           notice("c"),
       "c ", true},
      {std::string("\0\0\0\6\0\1", 6) + notice("c"), "1 c ", true},
      {notice("a") + std::string("\0\0\0\0\0\0", 6) + notice("c"), "a ", false},
      {notice("a") + "\xff\xff\xff\xff" + notice("c"), "a ", false},
      {notice("a") + "\x7f\xff\xff\xff" + notice("c"), "a ", false},
  };
  for (const auto& [bytes, heard, stays] : cases) {
    Peer server([&](Peer::Link& link) { sendAndStay(link, bytes); });
    Heard game;
    game.socket.connect("127.0.0.1", server.port);
    EXPECT_TRUE(game.hears("connected " + heard)) << game.log;
    EXPECT_EQ(game.socket.Connected(), stays) << heard;
  }
}

TEST(ZVSocket, TellsOfErrorsOneByOne) {
  int nobody = 0;
  {
    // The server is destroyed at the end of this statement, which leaves a port where nobody
    // listens.
    nobody = Peer([](Peer::Link&) {}).port;
  }
  Heard game;
  game.socket.connect("127.0.0.1", nobody);
  EXPECT_TRUE(game.hears("connectCallback ")) << game.log;
  // Neither call throws for the missing connection. Both failures wait in the socket, and each
  // update hands out one of them.
  game.socket.sendMessage(protocol::c2s::Ccmd10006());
  game.socket.sendMessage(protocol::c2s::Ccmd10006());
  game.socket.update();
  EXPECT_EQ(game.log, "connectCallback sendMessage ");
  game.socket.update();
  EXPECT_EQ(game.log, "connectCallback sendMessage sendMessage ");
  const std::string told = ZVLog::Instance()->ErrStr();
  EXPECT_NE(told.find("Ncode=10061,Scode=ConnectionRefused, func=connectCallback"), told.npos);
  // A command of the wrong kind is different: the caller gets an exception at once, and no
  // observer is told.
  EXPECT_THROW(game.socket.sendMessage(Scmd31003()), std::invalid_argument);
}
