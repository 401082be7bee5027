// One class of a derived template with its parts: the whole screen, or a card or panel inside it.
// First every part finds its place in rows, then the nodes are made.
#pragma once

#include <span>

#include "engine/object/Node.h"

namespace derived {

inline constexpr float gap = 12;

// How a part looks. Parts of one look stand together, in this order.
enum class Look {
  Picture,
  Place,  // where code puts something
  Value,
  Bar,
  Check,
  Input,
  Choice,
  Text,
  Section,
  Grid,
  Marker,  // what code shows and hides
  Button,
  Bare,    // takes no room
  Inside,  // the caption of a button
};

class Section;

struct Piece {
  Look look = Look::Bare;
  std::string name;  // of its node, behind the path of the nodes above it
  std::string caption;
  const Type* type = nullptr;  // the component that the part refers to; none for plain nodes
  std::string handler;         // of a button
  std::shared_ptr<Section> inner;
  std::shared_ptr<Piece> partner;  // the icon of a value, or the panel in which a grid scrolls
  const Node* model = nullptr;     // what parts of that class look like everywhere
  bool fixed = false;              // code finds it by a path, so it stays outside of what scrolls
  bool copied = false;             // by the class: it stands ready and hidden
  bool placed = false;             // by the template file
  std::optional<Vec2> wish;        // its size in the template file
  float text = 0;                  // letter size, by which all of it is measured
  Vec2 size, at;                   // its middle, from the top left of the section

  // Height of the line that tells what a panel or a grid is about.
  float heading() const { return flows() && !caption.empty() ? std::ceil(1.1f * text) : 0; }
  bool flows() const { return !placed && !copied && look < Look::Bare; }
};

// A class that shows something or that players press on.
bool isPartOfScreen(const Type& type);
// A list that stands on its scroll panel.
bool scrollsItself(const Piece& piece);

class Section {
 public:
  Section(const Type& type, const ValueMap& refinement, const Section* outer = nullptr);

  std::vector<Piece> pieces;

  // Takes out the first piece that fits.
  std::optional<Piece> take(const std::function<bool(const Piece&)>& fits);
  // Gives pieces their places in rows of that width, and returns the height.
  float arrange(std::span<Piece> pieces, float width) const;
  // A few parts make a card, more of them a panel of their own.
  bool isCard() const { return outer_ && pieces.size() <= 8; }

  // Adds the component; then the pieces can be made, below `body` unless they are fixed.
  Component& begin(Node& node);
  void make(std::span<const Piece> pieces, Vec2 topLeft, Node& body) const;
  Component* component() const { return component_; }
  // The card that fills the grids of the class.
  const Piece* copiedCard() const;

 private:
  void addPart(const Field& field, const std::string& above = "");
  void addPiece(const std::string& name, const Field& field, const ValueType& value);
  void refine(Piece& piece) const;
  void addHandlers();
  void putTogether();
  const Value* wish(std::string_view name) const;
  void measure(Piece& piece, float width, float column) const;
  void makePlates(std::span<const Piece> pieces, Vec2 topLeft, Node& body) const;

  const Type& type_;
  const ValueMap& refinement_;
  const Section* outer_;
  Component* component_ = nullptr;
};

// A whole screen: cover, frame, title, what scrolls, and buttons.
void buildScreen(Node& node, const Type& type, const ValueMap& refinement);

}  // namespace derived
