// The line that a described class carries. Its description stands in the class's .cpp (Type.h).
#pragma once

class Type;

// Last line of the class.
#define DESCRIBED(T)              \
 public:                          \
  using Self = T;                 \
  static const Type& described(); \
  static void describe(Type& type);
