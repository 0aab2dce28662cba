/*
 * Declares four empty classes that hold neither state nor behaviour.
 */
namespace Quillmoor;

public sealed class PrefabResourceManager;

public sealed class MaterialResourceManager;

public sealed class AudioClipResourceManager;

public sealed class AnimResourceManager;
