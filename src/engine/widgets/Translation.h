// Templates may write the key of a text where they could write the text. The game tells how keys
// read in the language of the moment.
#pragma once

class Translation {
 public:
  // Gives an empty text for what is no key.
  static void source(Delegate<std::string(const std::string& key)> textOf);
  // Applies until there is a source. Set once, when the program is loaded.
  static void standard(std::string (*textOf)(const std::string& key));
  // After another language or other texts: labels read their keys anew.
  static void changed();
  static int edition();  // counts the changes

  static std::string textOf(const std::string& key);  // empty when there is none
  // What is no key is shown as it is.
  static std::string shown(const std::string& textOrKey);
};
