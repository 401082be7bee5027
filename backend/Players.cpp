/*
 * Keeps the players' records in memory and on disk, so that a group of changes lands as a whole or
 * not at all. A record passes three stages: `data` is changed freely, save() turns it into the
 * text `kept`, and write() brings that to the disk as `written`. When a step fails, the record is
 * parsed again from the stage before. With several files to write, a note with their texts goes
 * first, and finish() replays it at the next start.
 */
#include "backend/Players.h"

#include <unistd.h>

#include "backend/Gate.h"
#include "backend/Server.h"
#include "engine/store/Files.h"

static const std::string commonId = "common";  // kept as if it were a player

// Pets once had names where they have numbers now, wherever a player's file tells of them.
static void renamePets(json& record) {
  static const std::map<std::string, std::string> numbers = {
      {"Hawk", "4001"}, {"Wolf", "4002"}, {"Duyan", "4006"}};
  static const std::set<std::string> places = {"pet_id", "item_guid", "item_code"};
  for (const auto& [place, value] : record.items()) {
    if (value.is_structured()) renamePets(value);
    // An element of a list has its index as its place, so only members of objects match: "pet_id":
    // "Wolf" becomes "4002", while a bare "Wolf" in a list stays.
    if (!value.is_string() || !places.contains(place)) continue;
    const auto number = numbers.find(value.get<std::string>());
    if (number != numbers.end()) value = number->second;
  }
}

static json parsed(const std::string& text) {
  json player = json::parse(text);
  renamePets(player);
  return player;
}

Players::Players(std::string folder, json fresh)
    : folder_(std::move(folder)), fresh_(std::move(fresh)) {
  // The note is replayed before any file is read, so the loop below sees the texts it brought.
  // Those that their files did not take go in afterwards, over the older records, and wait to be
  // written.
  const std::map<std::string, std::string> unwritten = finish();
  for (const std::string& name : Files::list(folder_)) {
    const std::string id = name.substr(0, name.find('.'));
    int number = 0;
    const bool isNumber = text::parse(id, number);
    // Nobody inherits the id of a player whose file was broken and set aside.
    if (isNumber) lastId_ = std::max(lastId_, number);
    // A copy beside it, as of a folder shared by two machines, is nobody.
    if (name == id + ".json" && (isNumber || id == commonId)) read(id);
  }
  for (const auto& [id, text] : unwritten) {
    all_[id] = {parsed(text), text, text};
    changed_.insert(id);
    onlyNoted_.insert(id);
  }
}

// A second copy shows each player as he was some minutes ago. It is there for damaged files.
void Players::read(const std::string& id) {
  const auto take = [&](const std::string& text) { all_[id] = {parsed(text), text, text, now()}; };
  const std::optional<std::string> copy = Files::secondCopy(file(id));
  const std::optional<std::string> text = Files::read(file(id));
  // It may be root's since the game was started with sudo. The city in it is whole.
  if (!text && (!copy || access(file(id).c_str(), R_OK) != 0))
    throw std::runtime_error("nobody can play while " + file(id) + " cannot be read");
  try {
    take(text.value_or(""));
    if (copy != text) Files::writeTwice(file(id), *text);
  } catch (const json::exception& broken) {
    Files::setAside(file(id), broken.what());
    if (!copy) return;
    Log::error("player {} is again as he was some minutes earlier", id);
    Files::writePrivate(file(id), *copy);
    take(*copy);
    // find() marks him as touched, so the next save keeps the flag. It gives nothing for the
    // common record, hence the check.
    if (id != commonId) (*find(id))["account"]["was_damaged"] = true;
  }
}

json& Players::common() {
  touched_.insert(commonId);
  json& data = all_[commonId].data;
  if (data.is_null()) data = json::object();
  return data;
}

std::string Players::file(const std::string& id) const { return folder_ + "/" + id + ".json"; }

std::string Players::idOf(const std::string& device, int server) {
  for (const std::string& id : ids()) {
    const json& account = all_[id].data["account"];
    if (account["device"] == device && account["server"] == server) return id;
  }
  const std::string id = std::to_string(++lastId_);
  json data = {{"account", {{"device", device}, {"server", server}}}};
  // update() replaces whole top-level members, so the role gets its uid and server_id only after
  // it.
  data.update(fresh_);
  data["role"]["uid"] = id;
  data["role"]["server_id"] = std::to_string(server);
  all_[id].data = std::move(data);
  touched_.insert(id);
  return id;
}

std::string Players::lastOf(const std::string& device) {
  std::string last;
  double lastLogin = 0;
  for (const std::string& id : ids()) {
    const json& account = all_[id].data["account"];
    const double login = account.value("last_login", 0.0);
    if (account["device"] != device || login <= lastLogin) continue;
    lastLogin = login;
    last = id;
  }
  return last;
}

// Counts him as touched even if the caller only reads. The pointer stays good while others are
// added, but not once a new player is taken back.
json* Players::find(const std::string& id) {
  if (!look(id)) return nullptr;
  touched_.insert(id);
  return &all_.at(id).data;
}

const json* Players::look(const std::string& id) const {
  const auto found = all_.find(id);
  return found == all_.end() || id == commonId ? nullptr : &found->second.data;
}

std::vector<std::string> Players::ids() const {
  std::vector<std::string> ids;
  for (const auto& [id, player] : all_) {
    if (id != commonId) ids.push_back(id);
  }
  return ids;
}

// Who has more than fits can still log in and lose some of it.
bool Players::fits(const std::string& id, const std::string& text) const {
  constexpr std::size_t little = 1000;
  return id == commonId || text.size() < gate::largestRecord ||
         text.size() < all_.at(id).kept.size() + little;
}

void Players::save() {
  // The texts are all made and measured before anything counts as kept, so an exception here
  // leaves touched_ whole and restore() can undo everybody.
  std::map<std::string, std::string> texts;
  for (const std::string& id : touched_) {
    // Bytes that are no UTF-8 are replaced: they would make the whole file unreadable.
    std::string text = all_.at(id).data.dump(2, ' ', false, json::error_handler_t::replace) + "\n";
    if (text == all_.at(id).kept) continue;
    if (!fits(id, text)) throw std::length_error("no player has as much as " + id);
    texts[id] = std::move(text);
  }
  touched_.clear();
  for (auto& [id, text] : texts) {
    all_.at(id).kept = std::move(text);
    changed_.insert(id);
    ++saved_;
  }
  if (!waits_) write();
}

void Players::keep(const std::function<void()>& changes) {
  try {
    changes();
    save();
  } catch (...) {
    // If it was write() that failed, touched_ is empty by now and the players are already taken
    // back; this undoes what failed earlier.
    restore();
    throw;
  }
}

void Players::saveTogether(const std::function<void()>& operations) {
  // The former value returns at the end, so a nested call does not end the waiting of the outer
  // one.
  const bool within = std::exchange(waits_, true);
  try {
    operations();
  } catch (...) {
    waits_ = within;
    throw;
  }
  waits_ = within;
}

// The server may end between two files. What a note about all of them says is done at the next
// start.
void Players::write() {
  if (changed_.empty()) return;
  const auto writeNote = [&] {
    json texts;
    for (const std::string& id : changed_) texts[id] = all_.at(id).kept;
    return Files::writePrivate(note(), texts.dump());
  };
  // A single changed player needs no note, unless one is still there: it would put an older text
  // over his file at the next start.
  const bool noted = (changed_.size() > 1 || Files::exists(note())) && writeNote();
  if (noted) {
    onlyNoted_ = changed_;
    for (const std::string& id : changed_) all_.at(id).written = all_.at(id).kept;
  }
  if (noted || changed_.size() == 1)
    std::erase_if(changed_, [&](const std::string& id) { return writeFile(id); });
  if (changed_.empty()) Files::remove(note());
  if (changed_.empty() || noted) return;
  bool isLost = false;
  // Everybody goes back to what the disk has. For those in onlyNoted_ that is the text in the
  // earlier note, and they stay in changed_ to be tried again.
  for (const std::string& id : std::exchange(changed_, onlyNoted_)) {
    Player& player = all_.at(id);
    if (player.kept == player.written) continue;
    // A new player has nothing written, so takeBack() removes him, and `player` must not be used
    // after it.
    player.kept = player.written;
    takeBack(id);
    isLost = true;
  }
  if (isLost) throw NoRoom("a player cannot be kept");
}

bool Players::writeFile(const std::string& id) {
  constexpr double often = 600;  // seconds
  Player& player = all_.at(id);
  // With `copied` at 5000, a write at 5601 renews the second copy and one at 5600 does not. If
  // writeTwice() fails, `copied` stays and the next write tries again.
  if (player.copied + often < now() && Files::writeTwice(file(id), player.kept)) {
    player.copied = now();
  } else if (!Files::writePrivate(file(id), player.kept)) {
    return false;
  }
  player.written = player.kept;
  onlyNoted_.erase(id);
  return true;
}

std::map<std::string, std::string> Players::finish() {
  std::map<std::string, std::string> unwritten;
  const json texts = json::parse(Files::read(note()).value_or("{}"), nullptr, false);
  if (!texts.is_object()) return unwritten;
  for (const auto& [id, text] : texts.items()) {
    if (!text.is_string()) continue;
    const std::string whole = text.get<std::string>();
    if (!Files::writePrivate(file(id), whole)) unwritten[id] = whole;
  }
  // The note stays until each text in it has reached its file.
  if (unwritten.empty()) Files::remove(note());
  return unwritten;
}

void Players::restore() {
  for (const std::string& id : std::exchange(touched_, {})) takeBack(id);
}

void Players::takeBack(const std::string& id) {
  const auto player = all_.find(id);
  if (player->second.kept.empty()) {
    all_.erase(player);  // it was new
  } else {
    player->second.data = parsed(player->second.kept);
  }
}
