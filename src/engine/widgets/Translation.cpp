/*
 * Looks up texts by key, in the source if there is one, else in the standard function, and raises
 * the edition with each change, by which a caller can tell that its texts are out of date.
 */
#include "engine/widgets/Translation.h"

namespace {

struct Source {
  Delegate<std::string(const std::string&)> textOf;
  int edition = 1;
};
Static<Source> source_;
std::string (*standard_)(const std::string& key) = nullptr;

}  // namespace

void Translation::source(Delegate<std::string(const std::string&)> textOf) {
  source_->textOf = std::move(textOf);
  changed();
}

void Translation::standard(std::string (*textOf)(const std::string& key)) { standard_ = textOf; }

void Translation::changed() { ++source_->edition; }

int Translation::edition() { return source_->edition; }

std::string Translation::textOf(const std::string& key) {
  // Once a source is set, its empty answer stands; standard_ is not asked.
  return source_->textOf ? source_->textOf(key) : standard_ ? standard_(key) : "";
}

std::string Translation::shown(const std::string& textOrKey) {
  const std::string text = textOf(textOrKey);
  return text.empty() ? textOrKey : text;
}
