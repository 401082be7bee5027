/*
 * Defines an event that carries its request and reply as JSON maps, with hooks around encoding,
 * sending, retrying and receiving. Static helpers turn JSON values into plain strings, numbers and
 * flags. Several names serve as both getter and setter, told apart by their parameter. Each body
 * is NOT_BUILT() alone.
 */
#include "net/ZVSnsEvent.h"

DESCRIBE(ZVSnsEvent) {
  FIELDS(snsData, isCrucial, code);
  // These belong to the class and not to one event, so what is set in them is shared by all
  // events. onDecodeTrigger is spelled without the leading s of the other four.
  STATICS(sOnEncodeTrigger, onDecodeTrigger, sBeforeSentTrigger, sOnSentTrigger, sOnRetryTrigger);
}

ZVSnsEvent::ZVSnsEvent() { NOT_BUILT(); }

void ZVSnsEvent::encode() { NOT_BUILT(); }

void ZVSnsEvent::OnSent() { NOT_BUILT(); }

void ZVSnsEvent::OnRetry(int /*count*/) { NOT_BUILT(); }

void ZVSnsEvent::decode() { NOT_BUILT(); }

void ZVSnsEvent::OnReceived() { NOT_BUILT(); }

void ZVSnsEvent::BeforeSent() { NOT_BUILT(); }

void ZVSnsEvent::SetJsonData(const std::string& /*key*/, const Value& /*value*/) { NOT_BUILT(); }

void ZVSnsEvent::SetJsonDataArray(const std::string& /*key*/, const Value& /*value*/) {
  NOT_BUILT();
}

// Unlike the overload without a map, this one works on the map it is given and reports the outcome
// as a JsonErr.
ZVSnsEvent::JsonErr ZVSnsEvent::SetJsonData(JsonMap& /*map*/, const std::string& /*key*/,
                                            const Value& /*value*/) {
  NOT_BUILT();
}

ZVSnsEvent::JsonErr ZVSnsEvent::SetJsonDataArray(JsonMap& /*map*/, const std::string& /*key*/,
                                                 const Value& /*value*/) {
  NOT_BUILT();
}

bool ZVSnsEvent::IsLogin() const { NOT_BUILT(); }

// The setter of the pair; IsLogin() without an argument reads.
void ZVSnsEvent::IsLogin(bool /*login*/) { NOT_BUILT(); }

int ZVSnsEvent::CodeErr() const { NOT_BUILT(); }

std::string ZVSnsEvent::StrErr() const { NOT_BUILT(); }

float ZVSnsEvent::MsgTime() const { NOT_BUILT(); }

void ZVSnsEvent::MsgTime(float /*time*/) { NOT_BUILT(); }

std::string ZVSnsEvent::SentT() const { NOT_BUILT(); }

std::string ZVSnsEvent::jsEmptyToString(const JsonValue& /*value*/) { NOT_BUILT(); }

std::string ZVSnsEvent::jsToString(const JsonValue& /*value*/) { NOT_BUILT(); }

int ZVSnsEvent::jsToInt(const JsonValue& /*value*/) { NOT_BUILT(); }

int ZVSnsEvent::jsEmptyToInt(const JsonValue& /*value*/) { NOT_BUILT(); }

int ZVSnsEvent::GetJsonInt(const JsonValue& /*value*/) { NOT_BUILT(); }

bool ZVSnsEvent::GetJsonBool(const JsonValue& /*value*/) { NOT_BUILT(); }

bool ZVSnsEvent::IsBaseType(const Value& /*value*/) { NOT_BUILT(); }

std::shared_ptr<ZVSnsEvent> ZVSnsEvent::NewInstance(const std::string& /*className*/) {
  NOT_BUILT();
}

void ZVSnsEvent::CodeErr(int /*code*/) { NOT_BUILT(); }

void ZVSnsEvent::StrErr(const std::string& /*text*/) { NOT_BUILT(); }

// The caller cannot replace the pointer through this const reference, but can change the map it
// points to.
const std::shared_ptr<JsonMap>& ZVSnsEvent::SendData() { NOT_BUILT(); }

const std::shared_ptr<JsonMap>& ZVSnsEvent::RecvData() { NOT_BUILT(); }

void ZVSnsEvent::Reset() { NOT_BUILT(); }

DESCRIBE_ENUM(ZVSnsEvent::JsonErr) { MEMBERS(None, TypeError, NotSupport); }
