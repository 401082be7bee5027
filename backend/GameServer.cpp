/*
 * Runs the game server on a socket of its own. Links does the work on one thread: bytes are read
 * into a link, cut into commands, and handed by id to a method that replies through write and
 * queue. The public methods of GameServer may be called from other threads, as they only post
 * tasks to that thread; hence links, players and broadcasts need no lock. What must last or
 * belongs to the web server is reached through the Backend callbacks. A player's entry outlives
 * his links, so commands can wait there until he returns.
 */
#include "backend/GameServer.h"

#include <asio/ip/tcp.hpp>
#include <asio/post.hpp>
#include <asio/steady_timer.hpp>
#include <asio/write.hpp>
#include <chrono>
#include <deque>
#include <thread>

using asio::ip::tcp;
using namespace std::chrono_literals;

namespace {

constexpr std::size_t mostLinks = 300;
constexpr int longestCommand = 1 << 20;
// For each link; queue ends the link when more is waiting.
constexpr std::size_t mostUnsent = 4 << 20;  // bytes for a game that reads nothing
constexpr std::size_t mostWaiting = 1000;    // commands for a player without a link
constexpr std::size_t remembered = 50;       // broadcasts

struct Link;
struct Player {
  std::string id, name;
  std::string allianceId, allianceName;
  int experience = 0, gold = 0, food = 0;
  // Weak, so that this entry does not keep a closed link alive. It may still point to a closed one
  // while handlers hold that, which is why tell also asks whether the socket is open.
  std::weak_ptr<Link> link = {};   // the last one
  std::deque<Frame> waiting = {};  // came while he played without a link
};

struct Link {
  explicit Link(tcp::socket socket) : socket(std::move(socket)) {}

  tcp::socket socket;
  std::array<char, 4096> block;
  std::string received;
  // The front is being written and must stay where it is until that is done; a deque keeps it in
  // place when more is added behind.
  std::deque<std::string> unsent;
  std::size_t waiting = 0;   // bytes in it
  // Points into players_. A std::map does not move its entries and none is erased there, so this
  // stays valid.
  Player* player = nullptr;  // none before the login
  int login = 0;
  std::optional<int> account = {};  // of this machine; looked up once, for that takes long
  // Set before the last bytes are queued; writeNext ends the link once the queue is empty.
  bool ending = false;              // once all is sent
};
using LinkPtr = std::shared_ptr<Link>;

// How replies are spoilt for tests: "seconds" is the delay of "late", "is" the false length of
// "length", and "only" the one command concerned, where 0 means all of them.
struct Misdeed {
  std::string kind = "well";
  int seconds = 7, is = -1, only = 0;
};

}  // namespace

// All of it runs on one thread.
class GameServer::Links {
 public:
  Links(Backend backend, bool sizes) : backend_(std::move(backend)), sizes_(sizes) {
    world_ = backend_.broadcasts;
    // The first accept must be pending before the thread starts: run() returns at once when there
    // is nothing to do.
    accept();
    thread_ = std::thread([this] { context_.run(); });
  }
  ~Links() {
    // An accept is nearly always pending, so run() would not return by itself and join() would
    // wait forever without the stop.
    context_.stop();
    thread_.join();
  }

  template <class F>
  void run(F&& task) {
    // The one way in from other threads. The task runs later, so it must own copies of what it
    // needs.
    asio::post(context_, std::forward<F>(task));
  }
  int port() const { return port_; }
  void sendTo(const std::string& id, const Frame& command) {
    for (auto& [known, player] : players_) {
      // An empty id means every player known since the start, also those without a link, for whom
      // tell may store the command.
      if (id.empty() || known == id) tell(player, command);
    }
  }
  void forgetFor(const std::string& player);
  void hangUp() {
    // Goes over a copy, because end erases from links_.
    for (const LinkPtr& link : std::vector(links_)) end(link);
  }
  void misbehave(const Misdeed& misdeed) {
    misdeed_ = misdeed;
    if (misdeed.kind == "gone") hangUp();
  }

 private:
  using Answer = void (Links::*)(const LinkPtr& link, FrameReader& fields);

  void accept();
  void after(std::chrono::seconds time, std::function<void()> task);
  void read(const LinkPtr& link);
  void cut(const LinkPtr& link);
  void answer(const LinkPtr& link, std::string_view command);
  void write(const LinkPtr& link, const Frame& command);
  void queue(const LinkPtr& link, std::string bytes);
  void writeNext(const LinkPtr& link);
  void end(const LinkPtr& link);
  void tell(Player& player, const Frame& command);
  void tellWhatWaits(const LinkPtr& link);

  int accountAt(Link& link) const;
  bool enter(const LinkPtr& link, FrameReader& fields, bool anew);
  void logIn(const LinkPtr& link, FrameReader& fields);
  void reconnect(const LinkPtr& link, FrameReader& fields);
  void heartbeat(const LinkPtr& link, FrameReader& fields);
  void experience(const LinkPtr& link, FrameReader& fields);
  void listServers(int id, const LinkPtr& link);
  void servers(const LinkPtr& link, FrameReader&) { listServers(10001, link); }
  void serversWithSizes(const LinkPtr& link, FrameReader&) { listServers(10101, link); }
  void joinAlliance(int id, const LinkPtr& link, FrameReader& fields);
  void join(const LinkPtr& link, FrameReader& fields) { joinAlliance(11000, link, fields); }
  // Games without sizes in lists do not know the newer answer.
  void joinChat(const LinkPtr& link, FrameReader& fields) {
    joinAlliance(sizes_ ? 11010 : 11000, link, fields);
  }
  void allianceChat(const LinkPtr& link, FrameReader& fields);
  void resources(const LinkPtr& link, FrameReader& fields);
  void worldChat(const LinkPtr& link, FrameReader& fields);
  void worldMessages(const LinkPtr& link, FrameReader& fields);
  Speaker speakerOf(const Player& player);

  const Backend backend_;
  const bool sizes_;
  // The order of these members matters, as they are initialised from top to bottom: the acceptor
  // needs the context, the port needs the acceptor, and the message number needs the backend.
  asio::io_context context_;
  // Port 0 lets the system choose a free one; port_ then asks which it was. Only programs on this
  // machine can connect.
  tcp::acceptor acceptor_{context_, {asio::ip::address_v4::loopback(), 0}};
  const int port_ = acceptor_.local_endpoint().port();
  std::vector<LinkPtr> links_;
  std::map<std::string, Player> players_;  // they outlive their links
  std::vector<Frame> world_;
  int lastMessage_ = num::toInt(backend_.now());  // no number comes again after a restart
  Misdeed misdeed_;
  std::thread thread_;
};

void GameServer::Links::accept() {
  acceptor_.async_accept([this](const asio::error_code& error, tcp::socket socket) {
    // The pause keeps a lasting error, such as a lack of file handles, from turning into a busy
    // loop.
    if (error) return after(1s, [this] { accept(); });  // there may be too many
    // The next accept is started before this socket is judged, so that the return below does not
    // stop the server from accepting. A socket that is turned away closes when it goes out of
    // scope.
    accept();
    // This one ends at once: the files are for others, too.
    if (links_.size() == mostLinks || misdeed_.kind == "gone") return;
    const LinkPtr link = links_.emplace_back(std::make_shared<Link>(std::move(socket)));
    read(link);
    // Who has not logged in after ten seconds loses the link. The timer holds the link until then;
    // for one that has ended already, end changes nothing more.
    after(10s, [=, this] {
      if (!link->player) end(link);
    });
  });
}

void GameServer::Links::after(std::chrono::seconds time, std::function<void()> task) {
  const auto timer = std::make_shared<asio::steady_timer>(context_, time);
  // The handler holds the timer itself. Without that the timer would die on return, which cancels
  // the wait, and the task would run at once, since the error is not looked at.
  timer->async_wait([timer, task = std::move(task)](const asio::error_code&) { task(); });
}

void GameServer::Links::read(const LinkPtr& link) {
  // The handler holds the link, so the block lives as long as the read. The next read starts only
  // after this one is dealt with, because they share that block.
  link->socket.async_read_some(asio::buffer(link->block),
                               [=, this](const asio::error_code& error, std::size_t count) {
                                 if (error) return end(link);
                                 link->received.append(link->block.data(), count);
                                 cut(link);
                                 // An answer may have closed the link meanwhile.
                                 if (link->socket.is_open()) read(link);
                               });
}

void GameServer::Links::cut(const LinkPtr& link) {
  // TCP keeps no borders between commands. Of a command of 10 bytes, 7 are left until more arrive;
  // when 14 have come, one command is answered and 4 bytes stay for the next turn.
  while (link->socket.is_open() && link->received.size() >= 4) {
    const int length = FrameReader(link->received).number();
    // The length counts its own 4 bytes and the 2 of the id, so 6 is the least. After a wrong
    // length nobody knows where the next command starts, so the link ends.
    if (length < 6 || length > longestCommand) return end(link);
    if (link->received.size() < static_cast<std::size_t>(length)) return;
    // A copy without the length, because the bytes are erased before the answer.
    const std::string command = link->received.substr(4, length - 4);
    link->received.erase(0, length);
    answer(link, command);
  }
}

void GameServer::Links::answer(const LinkPtr& link, std::string_view command) {
  static const std::map<int, Answer> answers = {
      {10000, &Links::logIn},     {10001, &Links::servers},    {10006, &Links::heartbeat},
      {10011, &Links::reconnect}, {10050, &Links::experience}, {10101, &Links::serversWithSizes},
      {11000, &Links::join},      {11010, &Links::joinChat},   {11100, &Links::allianceChat},
      {20000, &Links::resources}, {30001, &Links::worldChat},  {30020, &Links::worldMessages},
  };
  FrameReader fields(command);
  const int id = fields.small();
  const auto known = answers.find(id);
  if (known == answers.end()) return Log::info("The game server ignores command {}", id);
  // The other answers use link->player without asking, so they must not run before enter has set
  // it.
  if (!link->player && id != 10000 && id != 10011) return;
  // A malformed command costs only itself: the link goes on. An exception that got out of here
  // would leave run() and end the whole process.
  try {
    (this->*known->second)(link, fields);
  } catch (const std::exception& wrong) {
    Log::error("The game server got a wrong command {}: {}", id, wrong.what());
  }
}

void GameServer::Links::write(const LinkPtr& link, const Frame& command) {
  std::string bytes = command.whole();
  const std::string& kind = misdeed_.kind;
  // The usual way, also for commands that a misdeed for one id does not concern. Kinds without a
  // branch below, such as "silent", send nothing.
  if (kind == "well" || (misdeed_.only && misdeed_.only != command.id())) return queue(link, bytes);
  if (kind == "late") {
    after(std::chrono::seconds(misdeed_.seconds), [=, this] { queue(link, bytes); });
  } else if (kind == "cut") {
    // Must come before queue: the link then ends after the shortened command, whose last byte
    // never comes.
    link->ending = true;
    queue(link, bytes.substr(0, bytes.size() - 1));
  } else if (kind == "garbled") {
    // Starts behind the length and the id, so the game still finds the command but cannot read its
    // fields.
    for (std::size_t i = 6; i < bytes.size(); ++i) bytes[i] = static_cast<char>(bytes[i] ^ 0xA5);
    queue(link, bytes);
  } else if (kind == "length") {
    // Writes the false length highest byte first, as append does: -1 becomes FF FF FF FF.
    for (int i = 0; i < 4; ++i) bytes[i] = static_cast<char>(misdeed_.is >> 8 * (3 - i));
    queue(link, bytes);
  }
}

void GameServer::Links::queue(const LinkPtr& link, std::string bytes) {
  if (!link->socket.is_open()) return;
  link->waiting += bytes.size();
  if (link->waiting > mostUnsent) return end(link);
  link->unsent.push_back(std::move(bytes));
  // Only one write may be under way on a socket. If others are queued already, the handler in
  // writeNext gets to this one in its turn.
  if (link->unsent.size() == 1) writeNext(link);
}

void GameServer::Links::writeNext(const LinkPtr& link) {
  asio::async_write(link->socket, asio::buffer(link->unsent.front()),
                    [=, this](const asio::error_code& error, std::size_t) {
                      if (error) return end(link);
                      // Counted off before the pop, which destroys the text.
                      link->waiting -= link->unsent.front().size();
                      link->unsent.pop_front();
                      if (!link->unsent.empty()) return writeNext(link);
                      if (link->ending) end(link);
                    });
}

// May be called again for the same link: the errors are ignored and nothing is left to erase.
// Handlers that still hold the link keep its memory until they have run.
void GameServer::Links::end(const LinkPtr& link) {
  asio::error_code ignored;
  link->socket.shutdown(tcp::socket::shutdown_both, ignored);
  link->socket.close(ignored);
  std::erase(links_, link);
}

// Nobody tells it again: who plays hears of it later when he has no link now.
void GameServer::Links::tell(Player& player, const Frame& command) {
  const LinkPtr link = player.link.lock();
  if (link && link->socket.is_open() && !link->ending) return write(link, command);
  // Without a session nothing is worth keeping, so what waited before goes, too.
  if (backend_.login(player.id) == 0) return player.waiting.clear();
  // At the limit the oldest command makes room for the new one.
  if (player.waiting.size() == mostWaiting) player.waiting.pop_front();
  player.waiting.push_back(command);
}

void GameServer::Links::tellWhatWaits(const LinkPtr& link) {
  if (!link->player) return;
  // Taken out before it is sent, so that nothing is told twice. A refused login has no player, and
  // returns above.
  for (const Frame& command : std::exchange(link->player->waiting, {})) write(link, command);
}

// A link of his that still stands belongs to the login before.
void GameServer::Links::forgetFor(const std::string& id) {
  // Creates the entry if there is none, so that commands can wait before the first link.
  Player& player = players_[id];
  player.id = id;
  player.waiting.clear();
  const LinkPtr link = player.link.lock();
  // Only unties the older link, without closing it: from now on commands wait for the link of the
  // new login. enter ends the old one later.
  if (link && link->login != backend_.login(id)) player.link.reset();
}

int GameServer::Links::accountAt(Link& link) const {
  asio::error_code ended;
  if (!link.account)
    link.account = backend_.accountAt(link.socket.remote_endpoint(ended).port(), port_);
  return *link.account;
}

// A player plays on one device: once he has logged in on another one, the older link learns that
// and ends. Nobody else takes its place.
bool GameServer::Links::enter(const LinkPtr& link, FrameReader& fields, bool anew) {
  fields.small();  // the site
  // Each text is read in turn, so the id must stay before the name.
  const std::string id = fields.text(), name = fields.text();
  const int login = backend_.login(id);
  // A player's id alone is not enough: the connection must also come from the account that his
  // login belongs to.
  if (login == 0 || accountAt(*link) != backend_.accountOf(id)) return false;
  const auto isAnother = [&](const LinkPtr& other) {
    return other != link && other->player && other->player->id == id;
  };
  // If another link has the present login already, the newcomer is refused and nothing changes.
  if (std::ranges::any_of(
          links_, [&](const LinkPtr& other) { return isAnother(other) && other->login == login; }))
    return false;
  // What is left belongs to older logins. Each gets the notice and ends after it. The copy is
  // needed because write can end a link and so change links_.
  for (const LinkPtr& other : std::vector(links_)) {
    if (!isAnother(other)) continue;
    other->ending = true;
    write(other, Frame(10007).small(1));
  }
  Player& player = players_[id];
  // After a break the game tells how much it has.
  if (anew) std::tie(player.gold, player.food) = backend_.goldAndFood(id);
  player.id = id;
  player.name = name;
  player.link = link;
  link->player = &player;
  // forgetFor compares this with the present login to tell an old link from a new one.
  link->login = login;
  return true;
}

void GameServer::Links::logIn(const LinkPtr& link, FrameReader& fields) {
  // The verdict goes first, so that the game knows whether it is in before older commands arrive.
  // 0 means accepted.
  write(link, Frame(10004).small(enter(link, fields, true) ? 0 : 1));
  tellWhatWaits(link);
}

void GameServer::Links::reconnect(const LinkPtr& link, FrameReader& fields) {
  write(link, Frame(10011).small(enter(link, fields, false) ? 0 : -1));
  tellWhatWaits(link);
}

void GameServer::Links::heartbeat(const LinkPtr& link, FrameReader&) { write(link, Frame(10006)); }

void GameServer::Links::experience(const LinkPtr& link, FrameReader& fields) {
  link->player->experience = fields.number();
}

void GameServer::Links::listServers(int id, const LinkPtr& link) {
  // The id 0 is only a filler, since list takes the fields alone. A port above 32767 still fits as
  // 16 bits: 50000 goes as C3 50.
  const Frame server = Frame(0)
                           .small(0)
                           .text("127.0.0.1")
                           .small(port_)
                           .small(0)
                           .small(static_cast<int>(links_.size()));
  write(link, Frame(id).list({server}, sizes_));
}

GameServer::Speaker GameServer::Links::speakerOf(const Player& player) {
  // Without that callback the line carries what the game itself has told, with 0 for the two
  // fields that it does not tell.
  if (backend_.speaker) return backend_.speaker(player.id);
  return {player.name, player.experience, 0, 0, player.allianceId, player.allianceName};
}

void GameServer::Links::joinAlliance(int id, const LinkPtr& link, FrameReader& fields) {
  Player& player = *link->player;
  player.allianceId = fields.text();
  player.allianceName = fields.text();
  // Lines, notices, requests for troops, for money, and red packets: the commands 11150 to 11154.
  std::vector<Frame> said[5];
  // The id chooses the list, 11152 the third one. heard must give no ids but these five, as the
  // array has no other places.
  for (const Frame& line : backend_.heard(player.id)) said[line.id() - 11150].push_back(line);
  Frame reply(id);
  reply.small(0);
  // Empty lists are sent as well, with a count of 0, because the game tells the five apart by
  // order.
  for (const std::vector<Frame>& kind : said) reply.list(kind, sizes_);
  write(link, reply);
}

void GameServer::Links::allianceChat(const LinkPtr& link, FrameReader& fields) {
  write(link, Frame(11100).small(0));
  backend_.say(link->player->id, fields.text());
}

// A list of whole commands. Each ends with the amounts of gold and food; its kind, or its first
// field, says whether they were spent. After battles these are all that the player has.
void GameServer::Links::resources(const LinkPtr& link, FrameReader& fields) {
  Player& player = *link->player;
  while (!fields.atEnd()) {
    // The length in front counts its own 4 bytes, which number() has just taken.
    const std::string_view deal = fields.bytes(fields.number() - 4);
    FrameReader reader(deal);
    const int id = reader.small(), action = reader.small();
    // This report states totals, not a change: whatever was there before, its amounts replace it.
    if (id == 20004) player.gold = player.food = 0;
    const bool spent = id <= 20003 ? action == 2 : id == 20007 || id == 20011;
    if (deal.size() < 10) throw std::out_of_range("a report without amounts");
    // Read from the end, so that the fields between need not be understood. With 500 gold, a
    // report 20001 with action 2 and the amounts 120 and 30 leaves 380 gold and takes 30 food.
    FrameReader amounts(deal.substr(deal.size() - 8));
    player.gold += amounts.number() * (spent ? -1 : 1);
    player.food += amounts.number() * (spent ? -1 : 1);
  }
  write(link, Frame(20000).number(player.gold).number(player.food));
}

void GameServer::Links::worldChat(const LinkPtr& link, FrameReader& fields) {
  constexpr int noHorns = 3;
  const Player& player = *link->player;
  const int kind = fields.small(), color = fields.small();
  const int left = backend_.blowHorn(player.id, kind);
  // The game gets a reason instead of a count, and nobody else hears of it.
  if (left < 0) return write(link, Frame(30001).small(kind).small(0).small(noHorns));
  Frame line(31001);
  const Speaker speaker = speakerOf(player);
  line.small(kind).number(speaker.experience).small(speaker.vip).text(player.id).text(speaker.name);
  line.small(color).text(speaker.allianceId).text(speaker.allianceName);
  line.small(speaker.banner).small(0);
  // The message is the last field of the request, behind kind and color, so it is read only here.
  line.number(num::toInt(backend_.now())).text(fields.text()).text(std::to_string(++lastMessage_));
  write(link, Frame(30001).small(kind).small(left).small(0));
  // At 50 lines the oldest goes. The whole list is then handed over to be kept, so that it is
  // there again after a restart.
  if (world_.size() == remembered) world_.erase(world_.begin());
  world_.push_back(line);
  backend_.keepBroadcasts(world_);
  for (const LinkPtr& other : std::vector(links_)) {  // who has none now asks for the last ones
    if (other->player) write(other, line);
  }
}

void GameServer::Links::worldMessages(const LinkPtr& link, FrameReader&) {
  write(link, Frame(30020).list(world_, sizes_));
}

GameServer::GameServer(Backend backend, bool sizes)
    : links_(std::make_unique<Links>(std::move(backend), sizes)) {}

// Defined here because destroying the unique_ptr needs the complete type Links, which only this
// file has.
GameServer::~GameServer() = default;

int GameServer::port() const { return links_->port(); }

void GameServer::send(const Frame& command, const std::string& player) {
  // Copies the command and the id, as the caller's own may be gone when the task runs.
  links_->run([=, this] { links_->sendTo(player, command); });
}

void GameServer::forgetFor(const std::string& player) {
  links_->run([=, this] { links_->forgetFor(player); });
}

void GameServer::hangUp() {
  links_->run([this] { links_->hangUp(); });
}

bool GameServer::misbehave(const std::string& words) {
  const std::vector<std::string> parts = text::split(text::trim(words), ' ');
  static const std::set<std::string> kinds = {"late",   "silent", "cut", "garbled",
                                              "length", "gone",   "well"};
  Misdeed misdeed;
  const std::map<std::string, int*> numbers = {
      {"seconds", &misdeed.seconds}, {"is", &misdeed.is}, {"only", &misdeed.only}};
  // One kind, then pairs of name and number, hence an odd count of words: "late seconds 3 only
  // 10004" has five and delays that one reply by 3 seconds.
  if (!kinds.contains(misdeed.kind = parts[0]) || parts.size() % 2 == 0) return false;
  for (std::size_t i = 1; i < parts.size(); i += 2) {
    const auto number = numbers.find(parts[i]);
    if (number == numbers.end() || !text::parse(parts[i + 1], *number->second)) return false;
  }
  // Sent only when every word was understood, so a wrong one leaves the former misdeed in force. A
  // new one replaces it whole: numbers not named return to their defaults.
  links_->run([=, this] { links_->misbehave(misdeed); });
  return true;
}
