// Scripts are code that arrives after the program was made, so only what its makers have signed
// runs. A folder of scripts holds a signed list of its files, which tools/sign-scripts writes:
//
//   <signature of all further lines, in Base64>
//   <SHA-256 of a file>  <its name below the folder>
#pragma once

#include "engine/store/DataAsset.h"

namespace SkrelFramework {

// What scripts are checked and unscrambled with. No reply changes it.
struct ScriptKeys : DataAsset {
  std::string publicKey;    // PEM text; without it no script runs
  std::string scrambleKey;  // the bundles of scripts were made with it; five characters

  static const ScriptKeys& get();
  // Whether the makers have signed this text; otherwise the log names it.
  static bool isSigned(std::string_view text, const std::string& signature,
                       const std::string& name);
  DESCRIBED(ScriptKeys)
};

class SignedScripts {
 public:
  static constexpr const char* listName = "files.signed";

  // The folder's own list, or one that has just arrived. One that is not signed lists nothing.
  explicit SignedScripts(std::string folder);
  SignedScripts(std::string folder, const std::string& list);

  bool empty() const { return digests_.empty(); }
  // Whether a file of that name has this content; otherwise the log names it.
  bool holds(const std::string& name, std::string_view bytes) const;
  // None when the file is missing or not the one that was signed.
  std::optional<std::string> read(const std::string& name) const;

 private:
  std::string folder_;
  Dictionary<std::string, std::string> digests_;
};

}  // namespace SkrelFramework
