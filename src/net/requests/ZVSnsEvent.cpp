/*
 * Carries one request through its stages: it fills the parameter map, tells the static triggers
 * about encoding, sending, retries and the reply, reads the reply's code and calls back. Both maps
 * come from snsData, and SendData() and RecvData() keep pointers to them, so the request and its
 * transfer work on the same data. Undo actions wait in mUndo until GiveBack() runs them. The
 * static helpers read loosely typed reply values and name types; ZVSnsManager chooses its
 * conversions by those names.
 */
#include "net/requests/ZVSnsEvent.h"

#include "core/logs/ZVGdb.h"
#include "net/requests/ZVSnsData.h"
#include "net/requests/ZVSnsProxy.h"

using ZVTools::ZVGdb;

DESCRIBE(ZVSnsEvent) {
  FIELDS(snsData, isCrucial, code);
  STATICS(sOnEncodeTrigger, onDecodeTrigger, sBeforeSentTrigger, sOnSentTrigger, sOnRetryTrigger);
}

DESCRIBE_ENUM(ZVSnsEvent::JsonErr) { MEMBERS(None, TypeError, NotSupport); }

// The data class is chosen here, from the mode set at this moment, so a later change of mode does
// not touch requests that already exist.
ZVSnsEvent::ZVSnsEvent() : snsData(ZVSnsProxy::createSnsData()) {}

static std::string nameOf(const ZVSnsEvent& evt) {
  const Type* type = typeOf(evt);
  return std::string(type ? type->shortName() : "ZVSnsEvent");
}

void ZVSnsEvent::encode() {
  if (const Type* type = typeOf(*this)) {
    for (const Constant& constant : type->constants) {
      // A parameter that is already set wins over the constant of the same name. Encoding a second
      // time therefore adds no constant again.
      if (!SendData()->contains(constant.name)) addJsonData(constant.name, constant.value);
    }
  }
  (*sOnEncodeTrigger)(SendData());
}

void ZVSnsEvent::BeforeSent() {
  (*sBeforeSentTrigger)(SendData());
  ZVGdb::L(nameOf(*this) + "[BeforeSent]=", SendData());
}

void ZVSnsEvent::OnSent() {
  (*sOnSentTrigger)(SendData());
  ZVGdb::L(nameOf(*this) + "[OnSent]=", SendData());
}

void ZVSnsEvent::OnRetry(int count) { (*sOnRetryTrigger)(count); }

// Needs a reply map, since RecvData() is dereferenced. A reply without a code reads as 0, and an
// unknown code is reported but kept in `code`.
void ZVSnsEvent::decode() {
  code = static_cast<ServerErrorCode>(jsToInt(RecvData()->get(Sns::ZVSnsDefs::NET_CODE)));
  if (!enumOf<ServerErrorCode>().member(static_cast<int>(code)))
    ZVGdb::E(fmt::format("Unknow error {}", static_cast<int>(code)));
  (*onDecodeTrigger)(RecvData());
  ZVGdb::L(nameOf(*this) + "[decode]=", RecvData());
}

void ZVSnsEvent::OnReceived() {
  // shared_from_this() needs a shared_ptr that owns the request, which is why requests are not
  // made on the stack.
  mSnsDlg(shared_from_this());
  (*sOnRetryTrigger)(0);
}

void ZVSnsEvent::GiveBack() {
  // The list is emptied before the first undo runs. A second call, such as one at the end of the
  // session and one at the late reply, finds nothing left to undo.
  for (const Action& undo : std::exchange(mUndo, {})) {
    guarded("giving back what a refused request took", [&] { undo(); });
  }
}

static std::string notSupported(const Value& value) {
  return "The type is not support, we only support (bool, int, float, string, Hashtable), please "
         "check it!,unknow type=" +
         (value.isNone() ? "null." : ZVSnsEvent::TypeName(value));
}

void ZVSnsEvent::SetJsonData(const std::string& key, const Value& value) {
  if (SetJsonData(*SendData(), key, value) != JsonErr::None) StrErr(notSupported(value));
}

// A refused value leaves its reason in StrErr; the two texts tell a wrong key from a wrong value.
void ZVSnsEvent::SetJsonDataArray(const std::string& key, const Value& value) {
  const JsonErr error = SetJsonDataArray(*SendData(), key, value);
  if (error == JsonErr::TypeError) {
    StrErr("Data contain the key but it is not an array. please check it!");
  } else if (error == JsonErr::NotSupport) {
    StrErr(notSupported(value));
  }
}

ZVSnsEvent::JsonErr ZVSnsEvent::SetJsonData(JsonMap& map, const std::string& key,
                                            const Value& value) {
  // None fails all three tests and is refused, which leaves an earlier value of the key in place.
  if (!IsBaseType(value) && !value.map() && !value.list()) return JsonErr::NotSupport;
  map[key] = value;
  return JsonErr::None;
}

ZVSnsEvent::JsonErr ZVSnsEvent::SetJsonDataArray(JsonMap& map, const std::string& key,
                                                 const Value& value) {
  // Lists are refused as elements, unlike in SetJsonData. The test comes before the list is made,
  // so a refused value leaves no empty list behind.
  if (!IsBaseType(value) && !value.map()) return JsonErr::NotSupport;
  if (!map.contains(key)) map[key] = JsonList();
  const auto* list = map[key].get<Value::List>();
  // The key already holds something other than a list, and that stays as it was.
  if (!list) return JsonErr::TypeError;
  (*list)->push_back(value);
  return JsonErr::None;
}

bool ZVSnsEvent::IsLogin() const { return snsData->isLogin; }
void ZVSnsEvent::IsLogin(bool login) { snsData->isLogin = login; }

int ZVSnsEvent::CodeErr() const { return snsData->codeErr; }
void ZVSnsEvent::CodeErr(int code) { snsData->codeErr = code; }

std::string ZVSnsEvent::StrErr() const { return snsData->strErr; }
void ZVSnsEvent::StrErr(const std::string& text) { snsData->strErr = text; }

float ZVSnsEvent::MsgTime() const { return snsData->msgDelta; }
void ZVSnsEvent::MsgTime(float time) { snsData->msgDelta = time; }

std::string ZVSnsEvent::SentT() const {
  return IsLogin() ? "Null" : snsData->sendData->get(Sns::ZVSnsDefs::NET_T).text();
}

const std::shared_ptr<JsonMap>& ZVSnsEvent::SendData() {
  if (!mSendData) mSendData = snsData->sendData;
  return mSendData;
}

// While there is no reply the pointer stays empty and is asked for again at the next call. Once
// found it is kept until Reset().
const std::shared_ptr<JsonMap>& ZVSnsEvent::RecvData() {
  if (!mRecvData) mRecvData = snsData->recvData;
  return mRecvData;
}

void ZVSnsEvent::Reset() { mRecvData = nullptr; }

std::string ZVSnsEvent::jsEmptyToString(const JsonValue& value) { return jsToString(value); }

std::string ZVSnsEvent::jsToString(const JsonValue& value) {
  return value.isNone() ? "" : value.text();
}

int ZVSnsEvent::jsToInt(const JsonValue& value) {
  int number = 0;
  if (value.isNone()) return 0;
  // get() yields a pointer, so a false is recognised as a bool just like a true.
  if (value.isNumber() || value.get<bool>()) return num::round(value.as<double>());
  if (const auto* digits = value.get<std::string>(); digits && text::parse(*digits, number)) {
    return number;
  }
  Log::error("Convert to int failed {}!it is no whole number", value.text());
  return 0;
}

// An empty text gives 0 here without reaching the parser in jsToInt, which reports texts it cannot
// read.
int ZVSnsEvent::jsEmptyToInt(const JsonValue& value) {
  const auto* text = value.get<std::string>();
  return text && text->empty() ? 0 : jsToInt(value);
}

int ZVSnsEvent::GetJsonInt(const JsonValue& value) { return jsEmptyToInt(value); }

bool ZVSnsEvent::GetJsonBool(const JsonValue& value) {
  // Compares the text, so " TRUE " is true while "1" and none are false.
  return text::equalsIgnoringCase(text::trim(jsToString(value)), "true");
}

bool ZVSnsEvent::IsBaseType(const Value& value) {
  return value.isNumber() || value.get<bool>() || value.get<std::string>();
}

// The names are also the keys of the conversions registered with ZVSnsManager, so changing one
// cuts off its conversion. The exact integer types are asked for before isNumber(), which would
// call them float.
std::string ZVSnsEvent::TypeName(const Value& value) {
  if (value.get<bool>()) return "bool";
  if (value.get<int>()) return "int";
  if (value.get<std::int64_t>()) return "long";
  if (value.isNumber()) return "float";
  if (value.get<std::string>()) return "string";
  if (value.map()) return "Hashtable";
  if (value.list()) return "ArrayList";
  const Value::Instance* instance = value.instance();
  return instance ? std::string(instance->type->shortName()) : "object";
}

std::shared_ptr<ZVSnsEvent> ZVSnsEvent::NewInstance(const std::string& className) {
  const Type* type = Type::find(className);
  if (!type || !type->is(typeOf<ZVSnsEvent>())) return nullptr;
  void* const made = type->create();
  // The cast turns the address of the created object into that of its ZVSnsEvent part. The
  // shared_ptr takes ownership, deletes through the virtual destructor and makes
  // shared_from_this() usable.
  return std::shared_ptr<ZVSnsEvent>(
      static_cast<ZVSnsEvent*>(type->cast(made, typeOf<ZVSnsEvent>())));
}
