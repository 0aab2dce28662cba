/*
 * Declares six empty classes, named after kinds of pictures, that hold neither state nor
 * behaviour.
 */
namespace Quillmoor;

public sealed class FaceIconTextureResourceManager;

public sealed class SkillIconTextureResourceManager;

public sealed class ItemIconTextureResourceManager;

public sealed class TextureResourceManager;

public sealed class CountryFlagTextureResourceManager;

public sealed class GuildLogoTextureResourceManager;
