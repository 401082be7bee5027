/*
 * Describes the types for searching a map of cells: a Node with its place, corner and weight, and
 * two managers, BFSManager and DFSManager, that offer the same set of calls. Either search can
 * start from coordinates or from a shared Node, and answers with a bool.
 */
#include "game/BFSManager.h"

DESCRIBE_ENUM(Sk) { MEMBERS(None, Wall, WallWithCorner); }

DESCRIBE(CrossWallConf) { FIELDS(canTrojanCrossWall, crossWallWeight); }

namespace Algorithm {

DESCRIBE(Node) { FIELDS(x, y, corner, weight); }

Node::List Node::Children(const List& /*visited*/, const WallMap& /*map*/) const { NOT_BUILT(); }

// Hands out a reference and may change the node, while Children is const and returns a list by
// value.
const Node::List& Node::Nearests(const WallMap& /*map*/) { NOT_BUILT(); }

// Answers with a node and not with a bool, whatever the name suggests.
std::shared_ptr<Node> Node::IsContains(const List& /*list*/, int /*x*/, int /*y*/) { NOT_BUILT(); }

std::shared_ptr<Node> Node::IsContains(const List& /*list*/, const Node& /*node*/) { NOT_BUILT(); }

DESCRIBE(BFSManager) {}

BFSManager::BFSManager() { NOT_BUILT(); }

CrossWallConf* BFSManager::CrossConf() { NOT_BUILT(); }

void BFSManager::SetMapData(int /*x*/, int /*y*/, int /*value*/) { NOT_BUILT(); }

bool BFSManager::BFS(int /*x*/, int /*y*/) { NOT_BUILT(); }

bool BFSManager::BFS(const std::shared_ptr<Node>& /*start*/) { NOT_BUILT(); }

DESCRIBE(DFSManager) {}

DFSManager::DFSManager() { NOT_BUILT(); }

CrossWallConf* DFSManager::CrossConf() { NOT_BUILT(); }

void DFSManager::SetMapData(int /*x*/, int /*y*/, int /*value*/) { NOT_BUILT(); }

bool DFSManager::DFS(int /*x*/, int /*y*/) { NOT_BUILT(); }

bool DFSManager::DFS(const std::shared_ptr<Node>& /*start*/) { NOT_BUILT(); }

}  // namespace Algorithm
