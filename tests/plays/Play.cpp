/*
 * Acts out a play, one line of text for each step. take() looks up the first word in the table of
 * steps, and what is not there but known to Player goes to the game of the current player. Server
 * and games start when a step first needs them, through player() and begin(). Steps that change a
 * record or the clock end the server first, which fails while somebody plays. Refusals found in
 * the server's log wait in refused_ until a "refused" step claims them, or until the next other
 * step or end() throws.
 */
#include "tests/plays/Play.h"

#include <fmt/chrono.h>
#include <httplib.h>

#include <iostream>
#include <regex>
#include <thread>

#include "tests/scripting/SignedFolder.h"

namespace {

// Takes the first word off the text and leaves the rest trimmed: "item 2080001 3" gives "item" and
// leaves "2080001 3". Without a space the whole text is the word and nothing is left, which
// callers use to see that an optional part is absent.
std::string cutWord(std::string& text) {
  const std::size_t space = std::min(text.find(' '), text.size());
  const std::string word = text.substr(0, space);
  text = text::trim(text.substr(space));
  return word;
}

int numberIn(const std::string& text) {
  int number = 0;
  if (!text::parse(text, number)) throw std::invalid_argument("\"" + text + "\" is no number");
  return number;
}

// What is no JSON is a text.
Value valueIn(const std::string& text) {
  // So 40 becomes a number and Cato a text; a text that would also read as JSON needs its own
  // quotes.
  try {
    return json::read(text);
  } catch (const JsonError&) {
    return text;
  }
}

// "90", "5 minutes", "2 hours", "1 day"
int secondsIn(std::string text) {
  const int number = numberIn(cutWord(text));
  const std::map<std::string, int> units = {
      {"", 1}, {"minute", 60}, {"hour", 3600}, {"day", 86400}};
  // "5 minutes" leaves "minutes", which becomes "minute" and gives 5 * 60 = 300. A bare "90"
  // leaves the empty unit, which counts as seconds.
  if (text.ends_with('s')) text.pop_back();
  const auto unit = units.find(text);
  if (unit == units.end()) throw std::invalid_argument("there is no time called " + text);
  return number * unit->second;
}

// From now to the next time that is so late, by the server's days: "23:58", "23:58 Sunday"
int secondsUntil(std::string text) {
  constexpr int day = 86400;
  const std::vector<std::string> parts = text::split(cutWord(text), ':');
  const int time = numberIn(parts.at(0)) * 3600 + numberIn(parts.at(1)) * 60;
  const std::time_t now = std::time(nullptr);
  // Adding a day before the remainder keeps it from being negative: at 23:50 (85800) "00:10" (600)
  // gives 600 - 85800 + 86400 = 1200 seconds.
  int seconds = (time - static_cast<int>(now % day) + day) % day;
  // Seven tries, a day apart, meet each day of the week once; without a day named the first try is
  // taken.
  for (int i = 0; i < 7; ++i, seconds += day) {
    if (text.empty() || fmt::format("{:%A}", fmt::gmtime(now + seconds)) == text) return seconds;
  }
  throw std::invalid_argument("there is no day called " + text);
}

// "item 2080001 3": a thing that did not lie there, as the server would put it there.
void give(Record& record, std::string what) {
  const std::string kind = cutWord(what), code = cutWord(what);
  // This is the level of a hero but the stack of a soul or an item, and 1 when left out.
  const int number = what.empty() ? 1 : numberIn(what);
  if (kind == "hero") {
    record.add("role.hero_list", ValueMap{{"hero_id", numberIn(code)},
                                          {"level", number},
                                          {"slot_index", 0},
                                          {"hp", -1},
                                          {"exp", 0},
                                          {"recover_start_time", 0},
                                          {"position", -1},
                                          {"star", 0}});
  } else if (kind == "soul") {
    record.add("role.pet.pet_soul_list",
               ValueMap{{"item_guid", code}, {"item_code", code}, {"stack", number}});
  } else if (kind == "item") {
    // The count of items before adding gives both the next position and the guid, so the first
    // item of an empty list gets position 0 and guid 100.
    const int place = record.count("items.items");
    record.add("items.items", ValueMap{{"item_guid", std::to_string(100 + place)},
                                       {"item_code", code},
                                       {"level", 0},
                                       {"place", 0},
                                       {"position", place},
                                       {"stack", number}});
  } else {
    throw std::invalid_argument("a player gets an item, a soul or a hero");
  }
}

}  // namespace

struct Play::Step {
  const char *name, *help;
  // Lambdas without captures fit this pointer, so all that a step needs comes in through play and
  // the rest of its line.
  void (*take)(Play& play, std::string words);
};

const std::vector<Play::Step> Play::steps = {
    {"player", "NAME  who plays from here on; Cato when none is named",
     [](Play& play, std::string name) { play.name_ = name; }},
    {"city", "CITY  he begins with it: the level of its town center, 1 to 10, or \"rich\"",
     [](Play& play, std::string city) {
       play.endServer();
       Record record = Record::of(city, play.name_);
       const std::string file = play.fileOf(play.name_);
       // The uid has to match the file's name, and the device below is what fileOf() looks for.
       // Without it the next step would not find this record and would take a new number.
       record.set("role.uid", std::filesystem::path(file).stem().string());
       record.set("account", ValueMap{{"device", play.name_}, {"server", 1}});
       record.write(file);
     }},
    {"set", "PLACE VALUE  in the server's record of him, while he is away",
     [](Play& play, std::string words) {
       const std::string place = cutWord(words);
       const Value value = valueIn(play.withDates(words));
       play.change([&](Record& record) { record.set(place, value); });
     }},
    {"add", "PLACE VALUE  the same for a list",
     [](Play& play, std::string words) {
       const std::string place = cutWord(words);
       const Value value = valueIn(play.withDates(words));
       play.change([&](Record& record) { record.add(place, value); });
     }},
    {"gets", "item|soul CODE [NUMBER]  or  hero ID [LEVEL], while he is away",
     [](Play& play, std::string what) {
       play.change([&](Record& record) { give(record, what); });
     }},
    {"later", "TIME  \"90\", \"2 hours\": as much later he comes back",
     [](Play& play, std::string time) {
       // The record is changed here, not ahead_, so the clock stays as it was.
       play.change([&](Record& record) { record.movedBack(secondsIn(time)); });
     }},
    {"kept", "PLACE VALUE  the server's record of him says so",
     [](Play& play, std::string words) {
       // What the game has not sent yet must reach the server before the file is read. The check
       // matters because player() would otherwise start a game for someone who is away.
       if (play.playing_.contains(play.name_)) play.player().take("upload");
       const std::string place = cutWord(words);
       const std::string value = Record::read(play.fileOf(play.name_)).text(place);
       if (value != words) throw std::runtime_error("the server has kept \"" + value + "\"");
     }},
    {"clock", "HH:MM [DAY]  it is so late when they begin to play, as \"23:58 Sunday\"",
     [](Play& play, std::string time) {
       // begin() tells the clock only to a server that it starts, so a running one has to end
       // first. The new value counts from the real time and replaces an earlier one.
       play.endServer();
       play.ahead_ = secondsUntil(time);
     }},
    {"data", "FILE | TEXT | TEXT  in the game's data the first text becomes the second",
     [](Play& play, std::string words) {
       const std::vector<std::string> parts = text::split(words, std::string_view(" | "));
       const std::string file = play.folder_ + "/game/" + parts.at(0);
       const std::string text = Files::read(file).value_or("");
       // A text that is not found is a fault, or the play would go on with unchanged data and
       // prove nothing.
       if (text.find(parts.at(1)) == text.npos) throw std::runtime_error("it does not say that");
       Files::write(file, text::replace(text, parts.at(1), play.withDates(parts.at(2))));
     }},
    {"answer",
     "OPERATION JSON  what the server answers from now on, as {\"code\": -1}; alone: as ever",
     [](Play& play, std::string words) {
       const std::string file = play.folder_ + "/game/replies.json", operation = cutWord(words);
       // The earlier answers are read back first, so each operation keeps its own until it is
       // replaced or "answer" alone clears them all.
       ValueMap replies = *json::read(Files::read(file).value_or("{}")).map();
       if (operation.empty()) {
         replies = {};
       } else {
         replies[operation] = json::read(play.withDates(words));
       }
       Files::write(file, json::write(replies));
     }},
    {"file", "NAME [TEXT]  of his own game says that from now on, or is lost",
     [](Play& play, std::string words) {
       if (play.playing_.contains(play.name_)) throw std::runtime_error("he plays");
       const std::string file = play.folder_ + "/" + play.name_ + "/" + cutWord(words);
       words.empty() ? Files::remove(file) : Files::write(file, words);
     }},
    {"scripts", "the game runs those of its makers, as they sign them",
     [](Play& play, std::string) { play.addScripts(); }},
    {"refused", "OPERATION  the server has just done so; \"anything\": it may from now on",
     [](Play& play, std::string operation) {
       // Once set it stays set: a later "refused" with an operation does not take it back, and is
       // then no longer waited for.
       play.mayRefuse_ |= operation == "anything";
       if (!play.mayRefuse_ && !play.hearsRefusal(operation))
         throw std::runtime_error("it was not");
     }},
    {"leave", "his game ends; \"home\" begins another one",
     [](Play& play, std::string) {
       if (play.playing_.contains(play.name_)) play.player().take("upload");
       play.playing_.erase(play.name_);
     }},
    {"quits", "like leave, but at once, before the server has heard of everything",
     [](Play& play, std::string) { play.playing_.erase(play.name_); }},
};

std::string Play::help() {
  std::string lines;
  for (const Step& step : steps) lines += fmt::format("  {:<8} {}\n", step.name, step.help);
  return lines + Player::help();
}

// Replaces only the game's data and the log in the folder. Players' records that lie there stay,
// so a play can go on from a copied folder. The game must not be this folder's own "game", which
// is removed before the copying.
Play::Play(std::string folder, const std::string& game)
    : folder_(std::filesystem::absolute(folder)) {
  std::filesystem::remove_all(folder_ + "/game");
  Files::makeFolder(folder_);
  std::filesystem::copy(game, folder_ + "/game", std::filesystem::copy_options::recursive);
  Files::remove(folder_ + "/server.log");
  // An alliance that invites a new player would come in between.
  const std::string table = folder_ + "/game/tables/cnf_gameplay.json";
  Files::write(table, text::replace(Files::read(table).value_or(""),
                                    R"("NewbieUnionDelayTime", "data": "10")",
                                    R"("NewbieUnionDelayTime", "data": "86400")"));
}

void Play::take(const std::string& line) {
  std::string words = text::trim(line);
  if (words.empty() || words.starts_with('#')) return;
  // Refusals that came with the last step are told only now, so that a "refused" step right after
  // it can claim them first.
  if (!words.starts_with("refused ")) tellRefusals();
  const std::string whole = words, name = cutWord(words);
  const auto step = std::ranges::find(steps, name, &Step::name);
  // The table goes before Player, so a name in both would mean the step here.
  if (step != steps.end()) {
    step->take(*this, words);
  } else if (Player::knows(name)) {
    player().take(whole);
  } else {
    throw std::invalid_argument("there is no such step");
  }
  // Only collects. If the step throws, this is not reached, but read_ has not moved either and the
  // next reading finds the same lines.
  readLog();
}

void Play::end() {
  // All games upload while the server still runs, and only then is the log read, so that refusals
  // of these last uploads count, too.
  for (const auto& [name, player] : playing_) player->take("upload");
  playing_.clear();
  readLog();
  tellRefusals();
}

// Looks the player up with find() because player() would begin a new game. It gives false instead
// of throwing, as it is called while another fault is being reported.
bool Play::savePicture(const std::string& file) {
  const auto player = playing_.find(name_);
  if (player == playing_.end()) return false;
  try {
    player->second->take("shot " + file);
    return true;
  } catch (const std::exception&) {  // that may be what went wrong
    return false;
  }
}

void Play::begin() {
  if (server_) return;
  Files::data(folder_);
  // The log is appended to, not begun anew, because read_ stays valid only as long as the log
  // grows, even when the server is started again.
  server_.emplace(0, fmt::format("--game '{0}/game' 2>>'{0}/server.log'", folder_));
  httplib::Client("127.0.0.1", server_->port())
      .Post("/clock", std::to_string(ahead_), "text/plain");
}

// Without a server this does nothing more, and the next call of player() starts a new one. Games
// hold the address of the old one, so none may be running.
void Play::endServer() {
  if (!playing_.empty()) throw std::runtime_error("somebody plays; \"leave\" ends his game");
  server_.reset();
}

// They come with the program, which is otherwise as it is delivered. Its own screens are listed
// with them: games with scripts look for both in one place.
void Play::addScripts() {
  const auto copy = [this](const std::string& from) {
    std::filesystem::copy(from, program_,
                          std::filesystem::copy_options::recursive |
                              std::filesystem::copy_options::overwrite_existing);
  };
  Files::data(folder_);
  // Only games begun after this get the folder, since player() passes program_ on when it creates
  // them.
  program_ = folder_ + "/program";
  copy("assets");
  const SignedFolder package(program_ + "/packaged");
  package.addModules();
  package.sign();
  copy(Files::application());  // with the key
  const std::string gateway = folder_ + "/game/gateway.json";
  Files::write(gateway, text::replace(*Files::read(gateway), "{",
                                      R"({"LuaEnable": 1, "LuaUpdateMode": 0, )"));
}

Player& Play::player() {
  begin();
  // The first use of a name adds an empty entry, which is filled at once; later steps find the
  // same game until "leave", "quits" or end() removes it.
  std::unique_ptr<Player>& player = playing_[name_];
  if (!player) {
    player = std::make_unique<Player>(
        name_, Player::Place{folder_ + "/" + name_, folder_, server_->address(), program_, ahead_});
  }
  return *player;
}

// "now", "now+60" and "now-60" are dates.
std::string Play::withDates(std::string text) const {
  static const std::regex date(R"(\bnow([+-]\d+)?\b)");
  // Replaces one date in each round until none is left. With a real time of 1000 and ahead_ at
  // 500, "now+60" becomes 1560, so dates follow the play's clock. Words such as "know" stay, as
  // the pattern needs whole words.
  for (std::smatch found; std::regex_search(text, found, date);) {
    const int seconds = found[1].matched ? std::stoi(found[1]) : 0;
    text = fmt::format("{}{}{}", found.prefix().str(), std::time(nullptr) + ahead_ + seconds,
                       found.suffix().str());
  }
  return text;
}

// Refusals that nobody expects are faults, but not those with code 40000: what a game sent last may
// reach a busy server only when the next player's attack has ended its session. A game that still
// runs tells its player of them, whose next step fails.
void Play::readLog() {
  const std::string log = Files::read(folder_ + "/server.log").value_or("");
  // Only what was added since the last reading is searched, so no refusal is collected twice. The
  // limit keeps substr() from throwing if the log is shorter than before.
  const std::string fresh = log.substr(std::min(read_, log.size()));
  read_ = log.size();
  const std::regex refusal(R"re("(\S+)" is refused with code (?!40000))re");
  for (std::sregex_iterator at(fresh.begin(), fresh.end(), refusal), end; at != end; ++at)
    refused_.push_back((*at)[1]);
}

// A busy server needs a while for it.
bool Play::hearsRefusal(const std::string& operation) {
  // Removes all entries of that operation at once, so several refusals of it are claimed together.
  // After 50 rounds of at least a tenth of a second, about five seconds, it gives up.
  for (int tenths = 0; std::erase(refused_, operation) == 0; ++tenths) {
    if (tenths == 50) return false;
    std::this_thread::sleep_for(std::chrono::milliseconds(100));
    // The game goes on meanwhile, so that it can still send what is to be refused. Nobody's game
    // is begun for this.
    if (playing_.contains(name_)) player().take("wait 0.1");
    readLog();
  }
  return true;
}

void Play::tellRefusals() {
  if (refused_.empty() || mayRefuse_) return;
  // Empties the list as it throws, so the same refusals are not told again by the next step.
  throw std::runtime_error("the server has refused " +
                           text::join(std::exchange(refused_, {}), ", "));
}

// Of a player whom the server does not know yet: a new one.
std::string Play::fileOf(const std::string& name) const {
  const std::string players = folder_ + "/backend/players/";
  // The first new player gets 1001. With 1001 and 1004 there, a new one gets 1005, as gaps are not
  // filled; files whose names are no numbers do not count.
  int last = 1000;
  for (const std::string& file : Files::list(players)) {
    int id = 0;
    if (!file.ends_with(".json") || !text::parse(file.substr(0, file.find('.')), id)) continue;
    last = std::max(last, id);
    if (Record::read(players + file).text("account.device") == name) return players + file;
  }
  return fmt::format("{}{}.json", players, last + 1);
}

// The server ends before the record is read, so it can neither hold an older state nor write over
// the new one. If the change throws, the file stays as it was.
void Play::change(const std::function<void(Record&)>& change) {
  endServer();
  const std::string file = fileOf(name_);
  Record record = Record::read(file);
  change(record);
  record.write(file);
}
