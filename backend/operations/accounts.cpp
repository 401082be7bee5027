// Accounts that keep a city when the device changes: names with passwords, and e-mail addresses,
// which first prove themselves at /email. A device has one player on each server; an account leads
// to a device. Passwords are kept as salted digests.
#include <httplib.h>
#include <openssl/crypto.h>
#include <openssl/evp.h>

#include "backend/Gate.h"
#include "backend/Peers.h"
#include "backend/operations/Accounts.h"
#include "backend/operations/Alliances.h"
#include "engine/store/Codecs.h"

// A missing list comes into being as null and is made an empty object, so callers can search it
// and add to it at once. The reference leads into the common store: what is changed through it
// changes there. Used for "names", "emails" and "moved".
json& accountsOf(Server& server, const char* kind) {
  json& list = server.players.common()[kind];
  if (!list.is_object()) list = json::object();
  return list;
}

static std::string digestOf(const std::string& password, const std::string& salt) {
  std::array<unsigned char, 32> digest{};
  // Together with the length of the digest this decides what a password turns into. With another
  // number, no digest that is already kept would fit any more.
  constexpr int rounds = 100000;
  PKCS5_PBKDF2_HMAC(password.data(), static_cast<int>(password.size()),
                    reinterpret_cast<const unsigned char*>(salt.data()),
                    static_cast<int>(salt.size()), rounds, EVP_sha256(), digest.size(),
                    digest.data());
  return codec::hex({reinterpret_cast<const char*>(digest.data()), digest.size()});
}

// The salt goes into the digest as its 32 hex letters, not as the 16 bytes, so it is kept as that
// text. A new password gets a new salt and with it a fresh count in wrongPasswords.
json withPassword(const std::string& password) {
  const std::string salt = codec::hex(codec::randomBytes(16));
  return {{"salt", salt}, {"digest", digestOf(password, salt)}};
}

// Accounts without a "remembered" or a "token" come here with an empty kept value; it must not
// fit, or an empty secret would open them. CRYPTO_memcmp takes equally long for right and wrong
// letters, but needs equal lengths, which is why the sizes are compared first.
static bool fits(const std::string& secret, const std::string& kept) {
  return !kept.empty() && secret.size() == kept.size() &&
         CRYPTO_memcmp(secret.data(), kept.data(), kept.size()) == 0;
}

bool asksForSecrets(const std::string& operation) {
  static const std::set<std::string> all = {
      "api.playerRegister",         "api.playerLogin",         "social.login", "social.register",
      "social.requestRegisterCode", "social.requestResetCode", "social.reset"};
  return all.contains(operation);
}

static gate::Tries wrongPasswords(5, 60);  // by the salt of the account

bool isGuessing(const json& account) { return !wrongPasswords.areLeft(account["salt"]); }

bool isSecretOf(const json& account, const std::string& secret) {
  return fits(digestOf(secret, account["salt"]), account["digest"]);
}

// While the tries are used up, even the right password is refused, and no digest is worked out. A
// right one clears the count: after four wrong ones and a right one, there are five again.
bool hasPassword(const json& account, const std::string& password) {
  if (isGuessing(account)) return false;
  const bool right = isSecretOf(account, password);
  right ? wrongPasswords.forget(account["salt"]) : wrongPasswords.count(account["salt"]);
  return right;
}

namespace {

// Names

json registerName(Call& call) {
  enum { TooMany = -1, Taken = -2, Incomplete = -3 };
  static gate::Tries registered(100, 3600);
  const std::string name = call.text("username"), device = call.text("device_id");
  json& names = accountsOf(call.server, "names");
  if (name.empty() || device.empty() || call.text("password").empty())
    throw Refusal{Incomplete, "an account needs a name, a password and a device"};
  if (names.contains(name)) throw Refusal{Taken, "this name is taken"};
  // Asked after the name has proved free, and counted just before it is given: requests that are
  // refused use up none of the 100 that all devices share in an hour.
  if (!registered.areLeft("")) throw Refusal{TooMany, "too many names were taken in this hour"};
  registered.count("");
  // The assignment replaces the whole record, so the device and the address have to follow it. The
  // address stays "-1" until bindAddress puts one there.
  names[name] = withPassword(call.text("password"));
  names[name].update({{"device", device}, {"email", "-1"}});
  return json::object();
}

// Tells only to which device the name leads; it begins no session.
json logInByName(Call& call) {
  const json& names = accountsOf(call.server, "names");
  const auto account = names.find(call.text("username"));
  const std::string password = call.text("password");
  // Games log in by themselves with the remembered one, which nobody guesses.
  const bool isRemembered =
      account != names.end() && fits(password, account->value("remembered", ""));
  // The remembered secret passes by the count of wrong passwords, so strangers who guess at a name
  // do not lock out its own device.
  if (!isRemembered && account != names.end() && isGuessing(*account))
    throw Refusal{-1, "too many wrong passwords; the next one is looked at in a minute"};
  if (!isRemembered && (account == names.end() || !hasPassword(*account, password)))
    throw Refusal{-1, "the name or the password is wrong"};
  return {{"device_id", account->at("device")}, {"Email_url", account->at("email")}};
}

json* nameOf(Call& call, const std::string& device) {
  for (json& account : accountsOf(call.server, "names")) {
    if (account["device"] == device) return &account;
  }
  return nullptr;
}

// The game offers its digest of this "password" at the next login from the same device, so it gets
// one that is good for that alone.
json remember(Call& call) {
  for (auto& [name, account] : accountsOf(call.server, "names").items()) {
    if (account["device"] != call.text("device_id")) continue;
    const std::string once = codec::hex(codec::randomBytes(16));
    // Only the digest stays here, the text goes to the game. Each call draws a new one, and the
    // one before it stops fitting.
    account["remembered"] = codec::md5Text(once);
    return {{"username", name}, {"password", once}};
  }
  return {{"username", ""}, {"password", ""}};
}

// Notes the address beside the name and nothing more; an entry in "emails" comes only from enter.
json bindAddress(Call& call) {
  json* const account = nameOf(call, call.player()["account"]["device"]);
  if (!account || call.text("Email_url").empty()) throw Refusal{-1, "the player has no account"};
  (*account)["email"] = call.text("Email_url");
  return json::object();
}

// Addresses. Who has told the password knows the account's "token".

json enter(Server& server, const std::string& email, const std::string& password, bool enrol) {
  json& emails = accountsOf(server, "emails");
  const auto refused = [](const char* why) -> json { return {{"code", 1}, {"error_desc", why}}; };
  if (email.empty() || password.empty()) return refused("An address and a password are needed.");
  if (enrol && emails.contains(email)) return refused("This address has an account already.");
  // A new account does not return here but goes on through the checks of a login, which it passes,
  // and so gets its token in the same call.
  if (enrol) {
    emails[email] = withPassword(password);
    emails[email]["device"] = "";
  }
  // contains comes first because [] would add an account for an unknown address.
  if (emails.contains(email) && isGuessing(emails[email]))
    return refused("Too many wrong passwords. Try again in a minute.");
  if (!emails.contains(email) || !hasPassword(emails[email], password))
    return refused("The address or the password is wrong.");
  // Older files name the player himself.
  if (const json* const player = server.players.look(emails[email].value("player", "")))
    emails[email]["device"] = player->at("account").at("device");
  emails[email].erase("player");
  // Drawn anew at each entry, so a token from an earlier one no longer opens the account in
  // addressOf.
  emails[email]["token"] = codec::hex(codec::randomBytes(16));
  return {{"code", 0}, {"uid", emails[email]["token"]}};
}

json& addressOf(Call& call) {
  for (json& account : accountsOf(call.server, "emails")) {
    if (fits(call.text("sns_uid"), account.value("token", ""))) return account;
  }
  throw Refusal{-1, "nobody has proved this account"};
}

// The game also asks before its login. Then the device counts that it names, as at the login.
std::string deviceOf(Call& call) {
  const std::string device = call.text("u").empty()
                                 ? call.text("device_id")
                                 : call.player()["account"]["device"].get<std::string>();
  if (device.empty()) throw Refusal{-1103, "the device has no id"};
  return device;
}

// Every city of a device goes to another, and every account that leads to them with it.
void moveCities(Server& server, const std::string& from, const std::string& to) {
  const auto move = [&](json& account) {
    if (account["device"] == from) account["device"] = to;
  };
  for (const std::string& id : server.players.ids()) {
    if ((*server.players.look(id))["account"]["device"] == from)
      move((*server.players.find(id))["account"]);
  }
  for (const char* const kind : {"names", "emails"}) {
    for (json& account : accountsOf(server, kind)) move(account);
  }
}

// No device has such an id, but accounts lead there. Without one nobody ever comes back.
void leaveCities(Server& server, const std::string& device) {
  const auto leadsThere = [&](const char* kind) {
    return std::ranges::any_of(accountsOf(server, kind), [&](const json& account) {
      return account.value("device", "") == device;
    });
  };
  // The accounts are asked here, before moveCities renames their device; afterwards none would
  // lead to the old one.
  for (const std::string& id : server.players.ids()) {
    const bool isHere = (*server.players.look(id))["account"]["device"] == device;
    if (isHere && !leadsThere("names") && !leadsThere("emails")) leaveAlliance(server, id);
  }
  // The random part keeps the cities of two devices, or of one device left twice, from falling
  // together.
  moveCities(server, device, "left-" + codec::hex(codec::randomBytes(16)));
}

// The cities that the account leads to come to this device; those that were here leave it.
json moveHere(Call& call, const std::string& from) {
  const std::string here = deviceOf(call);
  if (call.server.players.lastOf(from).empty()) throw Refusal{-1, "the account has no player"};
  if (from == here) return json::object();
  // First the old cities have to go: after the second call, those that have just come would bear
  // the same device and be sent away with them.
  leaveCities(call.server, here);
  moveCities(call.server, from, here);
  json& moved = accountsOf(call.server, "moved");  // whoever begins anew there is told
  moved.erase(here);
  moved[from] = true;
  return json::object();
}

json enterByMail(Call& call) {
  json& account = addressOf(call);
  const std::string here = deviceOf(call);
  const std::string player = call.server.players.lastOf(account["device"]);
  const bool same = account["device"] == here, bound = same || !player.empty();
  const bool hasOther = std::ranges::any_of(
      accountsOf(call.server, "emails"),
      [&](const json& other) { return &other != &account && other.value("device", "") == here; });
  const bool createsNew = call.number("createnew") == 1;
  // Without this the account would take over the cities that are already here instead of beginning
  // anew.
  if (!bound && createsNew) leaveCities(call.server, here);
  // An account that is not bound takes this device, unless another address has it already and the
  // player has not asked for a new city.
  if (!bound && (createsNew || !hasOther)) account["device"] = here;
  account["proved_on"] = here;
  return {{"login", true},          {"sns_bind", bound},           {"same", same},
          {"sns_bind_uid", player}, {"device_bind_sns", hasOther}, {"server_device_id", ""}};
}

// The id of a player alone moves nothing: some address has to lead to his device and to have been
// proved on this one.
json moveToBound(Call& call) {
  const json* const player = call.server.players.look(call.text("uid"));
  if (!player) throw Refusal{-1, "there is no such player"};
  const std::string from = player->at("account").at("device"), here = deviceOf(call);
  for (const json& account : accountsOf(call.server, "emails")) {
    if (account.value("device", "") == from && account.value("proved_on", "") == here)
      return moveHere(call, from);
  }
  throw Refusal{-1, "this account has not been proved"};
}

// The device turns into a text of its own before moveHere begins, so it stays the same while
// moveCities rewrites the account.
json moveByAddress(Call& call) { return moveHere(call, addressOf(call)["device"]); }

const Operations accounts{
    {"api.playerRegister", registerName}, {"api.playerLogin", logInByName},
    {"api.playerEmail", bindAddress},     {"api.checkBinding", remember},
    {"api.loginSocial", enterByMail},     {"api.updateDeviceToken", moveToBound},
    {"api.emailLogin", moveByAddress},
};

}  // namespace

std::string addressOfDevice(Server& server, const std::string& device) {
  for (const auto& [address, account] : accountsOf(server, "emails").items()) {
    if (account.value("device", "") == device) return address;
  }
  return {};
}

void serveAccounts(httplib::Server& web, Server& server) {
  web.Post("/email", [&server](const httplib::Request& request, httplib::Response& reply) {
    // Stays the answer when gate::field throws, as enter is then not reached.
    json told = {{"code", 1}, {"error_desc", "This address or password is too long."}};
    try {
      const std::string email = gate::field(request, "email"),
                        password = gate::field(request, "password");
      const bool enrols = gate::field(request, "register") == "1";
      // The web server answers in threads of its own, so the players are touched only under the
      // lock. The fields are read before it is taken.
      const std::lock_guard lock(server.mutex);
      server.keep([&] { told = enter(server, email, password, enrols); });
    } catch (const gate::TooMuch& much) {
      Log::warning("an account is refused: {}", much.what());
    }
    reply.set_content(told.dump(), "application/json");
  });
}
