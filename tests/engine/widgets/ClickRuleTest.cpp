#include "engine/widgets/ClickRule.h"

#include <gtest/gtest.h>

TEST(ClickRule, SaysWhyAPressDoesNotCount) {
  Node* const train = Node::create("Train");
  Node* const nextTrain = Node::create("Train");
  Node* const other = Node::create("Other");
  Node* const question = Node::create("Question");
  Node* const yes = Node::create("Yes", question);
  Node* const scene = nullptr;
  const std::string counts, isNew = "this question has only just come up",
                            isAsked = "he has clicked on there since a question came up",
                            isDouble = "it has come up under a double click";
  struct Case {
    int pause;  // since the press before, in tenths of a second
    float x;    // pixels
    Node* hit;
    std::string expected;
    bool asks = false;  // then the question comes up
  } cases[] = {
      {9, 0, train, counts},
      {3, 0, other, isDouble},  // this half is for what the first has hit
      {1, 0, train, counts},    // who clicks once more means what he sees
      {6, 0, other, counts},    // too late for a double click
      {3, 10, train, counts},   // he has aimed at what is beside it
      {1, 0, other, isDouble},
      {9, 0, other, counts},
      {1, 50, train, counts},  // elsewhere
      {9, 0, scene, counts},
      {1, 0, other, isDouble},

      {9, 0, train, counts},
      {1, 0, nextTrain, counts, true},  // the next row of a list
      {1, 50, other, counts},           // beside the question
      {1, 50, yes, isNew},
      {1, 50, yes, counts},
      {9, 0, other, counts},
      {5, 0, train, counts, true},
      {5, 0, yes, counts},  // he has trained only once

      {9, 0, train, counts},
      {5, 0, train, counts, true},
      {5, 0, yes, isAsked},  // he trains on and on
      {5, 0, yes, isAsked},
      {7, 0, yes, counts},
      {5, 0, yes, counts, true},
      {4, 0, yes, isDouble},  // nobody has read the next question yet
      {1, 0, yes, counts},
  };
  ClickRule rule;
  for (const Case& one : cases) {
    for (int i = 0; i < one.pause; ++i) rule.pass(0.1);
    const char* const why = rule.press({one.x, 0}, one.hit);
    EXPECT_EQ(why ? why : "", one.expected) << "row " << &one - cases;
    if (one.asks) rule.asks(*question, one.hit);
  }
}
