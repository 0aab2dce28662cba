/*
 * Tells the three parts in a fusion apart.
 */
namespace Quillmoor;

public enum FusionType { Left, Right, Main }
