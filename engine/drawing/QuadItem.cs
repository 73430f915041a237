/*
 * Ties a batch to its place and order for QuadList.
 */
namespace Quarnvale.Engine;

public readonly record struct QuadItem(QuadBatch Quads, Matrix4x4 Place, int Order);
