// Accounts of players who log in with a phone number and a password. A code that is sent to the
// phone proves whose it is. This server has no phones: what it sends lies in phones/ beside the
// players. Who is refused reads why.
#include "backend/Gate.h"
#include "backend/operations/Accounts.h"
#include "engine/store/Codecs.h"
#include "engine/store/Files.h"

namespace {

json refusedWith(const char* why) { return {{"code", -1}, {"msg", why}}; }

// None before a first code was sent there.
json* phoneOf(Call& call) {
  json& phones = accountsOf(call.server, "phones");
  const auto phone = phones.find(call.text("mobile"));
  return phone == phones.end() ? nullptr : &*phone;
}

bool isNumber(const std::string& mobile) {
  return mobile.size() >= 5 && mobile.size() <= 15 &&
         std::ranges::all_of(mobile, [](unsigned char letter) { return std::isdigit(letter); });
}

bool isRegistered(const json* phone) { return phone && phone->contains("device"); }

json sendCode(Call& call) {
  constexpr int valid = 600;  // seconds
  static gate::Tries codes(5, 3600);
  const std::string mobile = call.text("mobile");
  if (!codes.areLeft(mobile))
    return refusedWith("Too many codes were sent there. Try again in an hour.");
  codes.count(mobile);
  const std::string code = fmt::format("{:06}", codec::crc32(codec::randomBytes(16)) % 1000000);
  // Those that were sent before stay good: somebody else may have asked for this one.
  json& codesSent = accountsOf(call.server, "phones")[mobile]["codes"];
  if (codesSent.is_null()) codesSent = json::array();
  std::erase_if(codesSent.get_ref<json::array_t&>(),
                [](const json& one) { return one["until"] < now(); });
  codesSent.push_back(withPassword(code));
  codesSent.back()["until"] = std::int64_t(now()) + valid;
  const std::string message = call.server.data + "/phones/" + mobile + ".txt";
  if (!Files::writePrivate(message, "Seven Hills: your code is " + code + "\n"))
    throw std::runtime_error("a code cannot be sent");
  return json::object();
}

// Each code is good for once. New ones bring no more guesses.
bool proves(json* phone, const std::string& mobile, const std::string& code) {
  static gate::Tries mistakes(10, 3600);
  if (!phone || !mistakes.areLeft(mobile)) return false;
  const json sent = phone->value("codes", json::array());
  const bool right = std::ranges::any_of(
      sent, [&](const json& one) { return one["until"] > now() && isSecretOf(one, code); });
  if (right) {
    phone->erase("codes");
  } else {
    mistakes.count(mobile);
  }
  return right;
}

json sendFirstCode(Call& call) {
  if (!isNumber(call.text("mobile"))) return refusedWith("This is no phone number.");
  if (isRegistered(phoneOf(call))) return refusedWith("This number has an account already.");
  return sendCode(call);
}

json sendResetCode(Call& call) {
  if (!isRegistered(phoneOf(call))) return refusedWith("This number has no account.");
  return sendCode(call);
}

// With the password that he has typed, once the code was right.
json enterWithCode(Call& call, bool known) {
  json* const phone = phoneOf(call);
  const std::string password = call.text("password");
  if (isRegistered(phone) != known || password.empty() ||
      !proves(phone, call.text("mobile"), call.text("code")))
    return refusedWith("The code is wrong or too old.");
  phone->update(withPassword(password));
  if (!known) {
    (*phone)["device"] = codec::hex(codec::randomBytes(16));
    (*phone)["referee"] = call.text("referee");
  }
  return {{"device_id", phone->at("device")}};
}

json registerPhone(Call& call) { return enterWithCode(call, false); }
json resetPassword(Call& call) { return enterWithCode(call, true); }

json logInByPhone(Call& call) {
  const json* const phone = phoneOf(call);
  if (isRegistered(phone) && isGuessing(*phone))
    return refusedWith("Too many wrong passwords. Try again in a minute.");
  if (!isRegistered(phone) || !hasPassword(*phone, call.text("password")))
    return refusedWith("The number or the password is wrong.");
  return {{"device_id", phone->at("device")}};
}

const Operations phoneAccounts{
    {"social.login", logInByPhone},     {"social.requestRegisterCode", sendFirstCode},
    {"social.register", registerPhone}, {"social.requestResetCode", sendResetCode},
    {"social.reset", resetPassword},
};

}  // namespace
