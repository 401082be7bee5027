// Classes whose nodes the grids leave where they are, such as arrows of the guide.
#pragma once

class Node;

class GridExceptionSprite {
 public:
  static GridExceptionSprite* instance();

  template <class T>
  void SetExceptionType() {
    SetExceptionType(typeOf<T>());
  }
  bool HasExceptionScript(const Node* node) const;

 private:
  void SetExceptionType(const Type& type);

  std::vector<const Type*> exceptionTypes;
  DESCRIBED(GridExceptionSprite)
};
