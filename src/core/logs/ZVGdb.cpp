/*
 * Turns debug messages into text and, while debugging is on, sends them to the engine's log and to
 * the listeners of Lines. The forms with a title reach both; U and the forms with a context reach
 * the engine's log alone. Errors that other code writes to the engine's log come back through
 * hearFault to the listeners. All of this shares one set of switches, whose writing flag tells the
 * log's own lines from foreign ones.
 */
#include "core/logs/ZVGdb.h"

#include "core/json/RuntimeJSON.h"
#include "core/logs/Secrets.h"
#include "engine/store/Files.h"
#include "engine/widgets/UiCamera.h"

namespace ZVTools {

DESCRIBE(ZVGdb) { CONSTANTS(cMaxString, cFileName); }

namespace {

struct Switches {
  bool debug = false, saveLong = false;
  bool hearing = false;  // the faults in the engine's log, and the clicks that nothing hears
  bool writing = false;  // a line of this log on its way there
  Event<const char*, const std::string&, const std::string&> lines;
};
Static<Switches> switches;

// The flag is up while the engine takes the line, so that hearFault passes over it. Without it an
// error from E would reach the listeners twice, and one from the form with a context would reach
// them at all.
void toEngine(LogKind kind, const std::string& line) {
  switches->writing = true;
  Log::write(kind, line);
  switches->writing = false;
}

// Faults go straight to the engine's log; who reads this one wants to know of them, too.
void hearFault(const LogEntry& entry) {
  if (!switches->debug || switches->writing || entry.kind != LogKind::Error) return;
  switches->lines("e", "", entry.message);
}

}  // namespace

bool ZVGdb::IsDebug() { return switches->debug; }
void ZVGdb::IsDebug(bool on) {
  switches->debug = on;
  // Subscribes once, at the first switching on. Switching off leaves both subscriptions in place,
  // so hearFault and L check the debug switch themselves.
  if (on && !std::exchange(switches->hearing, true)) {
    Log::entries() += {Owner::always(), &hearFault};
    UiCamera::unheard() += {Owner::always(), [](const std::string& why) { L(why); }};
  }
}

bool ZVGdb::sSaveMLog() { return switches->saveLong; }
void ZVGdb::sSaveMLog(bool on) { switches->saveLong = on; }

Event<const char*, const std::string&, const std::string&>& ZVGdb::Lines() {
  return switches->lines;
}

void ZVGdb::L(const Value& message) { L("", message); }

void ZVGdb::L(const std::string& title, const Value& message) {
  if (!IsDebug()) return;
  const std::string text = MessageToString(message);
  // A text of exactly cMaxString still goes out whole; one character more and the engine's log
  // gets just the start. The listeners get the full text either way.
  if (text::length(text) > cMaxString) {
    LMore(title, text);
  } else {
    toEngine(LogKind::Plain, title + text);
  }
  switches->lines("l", title, text);
}

void ZVGdb::W(const Value& message) { W("", message); }

// Unlike L and E, this does not shorten: a long warning enters the engine's log whole.
void ZVGdb::W(const std::string& title, const Value& message) {
  if (!IsDebug()) return;
  const std::string text = MessageToString(message);
  switches->lines("w", title, text);
  toEngine(LogKind::Warning, title + text);
}

void ZVGdb::E(const Value& message) { E("", message); }

void ZVGdb::E(const std::string& title, const Value& message) {
  if (!IsDebug()) return;
  const std::string text = MessageToString(message);
  switches->lines("e", title, text);
  if (text::length(text) > cMaxString) {
    EMore(title, text);
  } else {
    toEngine(LogKind::Error, title + text);
  }
}

void ZVGdb::U(const Value& message) {
  if (IsDebug()) toEngine(LogKind::Plain, MessageToString(message));
}

void ZVGdb::W(const Object* /*context*/, const Value& message) {
  if (IsDebug()) toEngine(LogKind::Warning, MessageToString(message));
}

void ZVGdb::E(const Object* /*context*/, const Value& message) {
  if (IsDebug()) toEngine(LogKind::Error, MessageToString(message));
}

// Masking goes by the keys of maps, so a message that is neither map nor list is given as its
// text, unmasked. While RuntimeJSON::sUseJsonEx is off, one item without a JSON form makes the
// whole result empty.
std::string ZVGdb::MessageToString(const Value& message) {
  if (!message.map() && !message.list()) return message.text();
  return VqJson::RuntimeJSON::jsonEncode(secrets::masked(message));
}

// One line for each frame: source file, function and line, of which a program without debugging
// data knows only the function.
std::string ZVGdb::GetCallStack() {
  std::string stack;
  for (const std::string& function : text::split(Log::callStack(), '\n')) {
    // The frames "a" and "b" give ".a,line=0" and ".b,line=0", each ending its line. Empty pieces
    // of the split are no frames.
    if (!function.empty()) stack += "." + function + ",line=0\n";
  }
  return stack;
}

namespace {

// Expects the start already cut and with its title. The file, written just while sSaveMLog is on,
// gets the full text without the title, set off by empty lines from what was there before.
void writeLong(LogKind kind, const std::string& start, const std::string& text, const char* file) {
  toEngine(kind, "[MoreLog]" + start);
  if (ZVGdb::sSaveMLog()) Files::append(file, "\n\n\n" + text);
}

}  // namespace

void ZVGdb::LMore(const std::string& title, const std::string& text) {
  writeLong(LogKind::Plain, title + text::cut(text, 0, cMaxString), text, cFileName);
}

void ZVGdb::EMore(const std::string& title, const std::string& text) {
  writeLong(LogKind::Error, title + text::cut(text, 0, cMaxString), text, cFileName);
}

}  // namespace ZVTools
