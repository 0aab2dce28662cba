/*
 * Ties two row types to their table names; SpecTable does the rest.
 */
namespace Quillmoor;

public sealed class AtlasAssetSpecManager() : SpecTable<AtlasAssetSpec>("AssetSpec_atlas");

public sealed class TextureSpecManager() : SpecTable<TextureSpec>("AssetSpec_texture");
