/*
 * Turns a request map into a body, sends it, and turns what comes back into a reply map, a code
 * and a text. requestWWW builds the body once and keeps it, so that retry can send it again;
 * decode takes the finished transfer apart. Failures of network, codec or JSON become reply maps
 * with a code of their own, so readers handle them like refusals. A successful login fills the
 * session that encode adds to later requests.
 */
#include "net/requests/ZVSnsData.h"

#include <deque>

#include "core/logs/ZVGdb.h"
#include "engine/store/Codecs.h"
#include "engine/web/Form.h"
#include "engine/web/WebRequest.h"
#include "net/requests/SnsZlib.h"
#include "net/requests/ZVSnsConfig.h"
#include "net/requests/ZVSnsDefs.h"
#include "net/requests/ZVSnsEvent.h"
#include "net/requests/ZVSnsProxy.h"

using Defs = Sns::ZVSnsDefs;

DESCRIBE(UTRefer) { FIELDS(snsU, snsT); }

DESCRIBE(ZVSnsData) { FIELDS(sendData, recvData, isLogin, codeErr, strErr, msgDelta); }

DESCRIBE(ZVSnsWebData, ZVSnsData) {}

DESCRIBE(ZVSnsBriskoData, ZVSnsData) {}

namespace {

constexpr std::size_t longestReply = std::size_t{16} << 20;

std::shared_ptr<JsonMap> failed(int code, const std::string& text) {
  return std::make_shared<JsonMap>(JsonMap{{Defs::NET_CODE, code}, {Defs::NET_ERROR, text}});
}

// The start of a reply that cannot be read: enough to see what it is, and no secret that it holds.
std::string startOf(const std::string& reply) { return text::cut(reply, 0, 20); }

// To the server the same bytes are a request that was sent again because its reply was lost. What
// is asked a second time must look different, and the one random byte alone does not see to that.
std::string packed(const std::string& text) {
  constexpr std::size_t remembered = 32;
  constexpr int tries = 100;
  static Static<std::deque<std::string>> last;
  std::string body = ZVSnsProxy::CompressString(text);
  // Packing again draws a new random byte. Only digests of the last 32 bodies are kept for the
  // comparison, and after 100 tries the body goes out as it is.
  for (int i = 0; i < tries && std::ranges::count(*last, codec::md5(body)) > 0; ++i) {
    body = ZVSnsProxy::CompressString(text);
  }
  last->push_back(codec::md5(body));
  if (last->size() > remembered) last->pop_front();
  return body;
}

}  // namespace

bool ZVSnsData::isDone() const { return snsMsg && snsMsg->done(); }

bool ZVSnsData::isError() const { return snsMsg && snsMsg->done() && snsMsg->networkError(); }

void ZVSnsData::reset() {
  // decode returns at once while an error is set, so a retry has to start without one.
  codeErr = Defs::NO_ERROR;
  if (snsMsg) snsMsg->abort();
  snsMsg = nullptr;
}

void ZVSnsData::retry(int timeout) {
  reset();
  Start(timeout);
}

void ZVSnsData::requestWWW(int timeout) {
  // One transfer at a time: while one is held, the call does nothing.
  if (snsMsg) return;
  if (ZVSnsConfig::Instance()->useZlib) {
    // NewRequest prefers a form when there is one, so an old form would displace the packed bytes.
    mCachedSendForm = nullptr;
    mCachedSendBytes = packed(ZVSnsProxy::jsonEncode(sendData));
  } else {
    mCachedSendForm = getSendForm();
    mCachedSendForm->add("rpc", "yes");
  }
  Start(timeout);
}

void ZVSnsData::Start(int timeout) {
  snsMsg = NewRequest(timeout);
  snsMsg->longestReply = longestReply;
  snsMsg->send();
}

// The time limit is ignored here; only ZVSnsBriskoData hands it to the transfer.
std::shared_ptr<WebRequest> ZVSnsData::NewRequest(int /*timeout*/) const {
  const std::string& url = ZVSnsConfig::Instance()->serverUrl;
  return mCachedSendForm ? WebRequest::post(url, *mCachedSendForm)
                         : WebRequest::post(url, mCachedSendBytes);
}

// Forms still go out by POST.
std::shared_ptr<WebRequest> ZVSnsWebData::NewRequest(int timeout) const {
  return mCachedSendForm ? ZVSnsData::NewRequest(timeout)
                         : WebRequest::put(ZVSnsConfig::Instance()->serverUrl, mCachedSendBytes);
}

std::shared_ptr<WebRequest> ZVSnsBriskoData::NewRequest(int timeout) const {
  const std::shared_ptr<WebRequest> made = ZVSnsData::NewRequest(timeout);
  made->timeout = timeout;
  return made;
}

// isError does not go through this override, so it still reports the failure.
bool ZVSnsBriskoData::isDone() const { return ZVSnsData::isDone() && !ZVSnsData::isError(); }

void ZVSnsData::encode() {
  // A login must not carry the session it is about to replace, and before it there is none to add.
  if (!IsLogined() || isLogin) return;
  (*sendData)[Defs::NET_U] = session->snsU;
  (*sendData)[Defs::NET_T] = session->snsT;
}

std::shared_ptr<Form> ZVSnsData::getSendForm() const {
  const auto form = std::make_shared<Form>();
  for (const auto& [name, value] : *sendData) {
    // Nested values travel as JSON text within their field, plain ones as text, and values of no
    // type listed here are left out.
    if (value.map() || value.list()) {
      form->add(name, ZVSnsProxy::jsonEncode(value));
    } else if (value.get<int>() || value.get<std::int64_t>() || value.get<bool>() ||
               value.get<float>() || value.get<std::string>()) {
      form->add(name, value.text());
    }
  }
  return form;
}

void ZVSnsData::checkNetError() {
  codeErr = Defs::NO_ERROR;
  strErr = Defs::NET_OK;
  // Without a transfer, or with one that got through, the state stays at no error.
  if (!snsMsg || !snsMsg->networkError()) return;
  codeErr = Defs::DOWN_ERR;
  strErr = snsMsg->error();
  recvData = failed(codeErr, strErr);
  snsMsg = nullptr;
}

void ZVSnsData::decode() {
  if (codeErr != Defs::NO_ERROR) return;
  checkNetError();
  if (codeErr != Defs::NO_ERROR || !snsMsg) return;
  // Letting go of the transfer makes isReady true again, and a second decode finds nothing to do.
  const std::string body = std::exchange(snsMsg, nullptr)->body();
  std::string text;
  try {
    text = ZVSnsConfig::Instance()->useZlib ? ZVSnsProxy::DecompressBytes(body) : codec::utf8(body);
  } catch (const CodecError& error) {
    codeErr = Defs::ZLIB_ERR;
    strErr = fmt::format("{}{},text={},bitStr={} and {} bytes in all", Defs::NET_ZLIB_ERROR,
                         error.what(), startOf(body), codec::hex(body.substr(0, 20)), body.size());
    recvData = failed(codeErr, strErr);
    return;
  }
  recvData = getJsonData(text);
  TakeSession();
}

std::shared_ptr<JsonMap> ZVSnsData::getJsonData(const std::string& text) {
  std::shared_ptr<JsonMap> reply;
  try {
    const JsonValue decoded = ZVSnsProxy::jsonDecode(text);
    // Valid JSON that is no map, such as a list, counts as unreadable, too.
    if (decoded.map()) reply = *decoded.get<Value::Map>();
    // A code may come as a text.
    if (reply && reply->contains(Defs::NET_CODE) &&
        !reply->get(Defs::NET_CODE).to(*valueTypeOf<int>(), &codeErr)) {
      throw std::invalid_argument("the code is no number");
    }
  } catch (const std::exception& error) {
    ZVTools::ZVGdb::L(std::string("Decode json error!") + error.what());
    reply = nullptr;
  }
  if (!reply) {
    codeErr = Defs::JSON_ERR;
    strErr = Defs::NET_JSON_ERROR;
    // The start of the text goes only into the reply map; strErr keeps the bare message.
    return failed(codeErr, strErr + ",err=" + startOf(text));
  }
  const std::string error = reply->get(Defs::NET_ERROR).text();
  if (reply->contains(Defs::NET_ERROR)) strErr = error;
  if (codeErr != Defs::NO_ERROR) {
    // A refusal keeps its reply map, and only the text is rebuilt: the error "full" with code 7
    // becomes "full:7".
    strErr = error.empty() ? fmt::format("There is an error message! code = {}, error = ", codeErr)
                           : fmt::format("{}:{}", error, codeErr);
  }
  return reply;
}

void ZVSnsData::TakeSession() {
  // A refused login leaves the former session as it was, and so does a reply that lacks either
  // value.
  if (codeErr != Defs::NO_ERROR || !isLogin) return;
  if (!recvData->contains(Defs::NET_U) || !recvData->contains(Defs::NET_T)) return;
  *session = {recvData->get(Defs::NET_U).text(), recvData->get(Defs::NET_T).as<int>()};
}

// A part of a merged reply is decoded already, so only its code is read. A missing part counts as
// a failed connection.
void ZVSnsData::DecodeMultiData(const std::shared_ptr<JsonMap>& data) {
  if (data) {
    recvData = data;
    codeErr = ZVSnsEvent::jsToInt(data->get(Defs::NET_CODE));
  } else {
    codeErr = Defs::DOWN_ERR;
    strErr = Defs::NET_ERROR;
    recvData = failed(codeErr, strErr);
  }
  // A login may be a member of a merged request, so the session is taken here as well.
  TakeSession();
}
