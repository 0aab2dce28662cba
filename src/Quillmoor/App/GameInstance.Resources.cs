/*
 * Holds the loader, pools and managers for assets that belong to one GameInstance. They are made
 * while that object is constructed, before InitializeForMainGame stores it in the static field, so
 * their own constructors cannot reach it through Instance. Having no setter, they stay the same
 * objects for its whole life, and the next GameInstance brings new ones.
 */
namespace Quillmoor;

public sealed partial class GameInstance
{
    public AssetResourceLoader AssetResourceLoader { get; } = new();
    public TextureResourceCacheRemoveReservationPool TextureResourceCacheRemoveReservationPool { get; } = new();
    public TextureResourceAllocationPendingList TextureResourceAllocationPendingList { get; } = new();
    public PrefabResourceManager PrefabResourceManager { get; } = new();
    public MaterialResourceManager MaterialResourceManager { get; } = new();
    public AudioClipResourceManager AudioClipResourceManager { get; } = new();
    public FaceIconTextureResourceManager FaceIconTextureResourceManager { get; } = new();
    public SkillIconTextureResourceManager SkillIconTextureResourceManager { get; } = new();
    public ItemIconTextureResourceManager ItemIconTextureResourceManager { get; } = new();
    public TextureResourceManager TextureResourceManager { get; } = new();
    public CountryFlagTextureResourceManager CountryFlagTextureResourceManager { get; } = new();
    public GuildLogoTextureResourceManager GuildLogoTextureResourceManager { get; } = new();
    public AnimResourceManager AnimResourceManager { get; } = new();
}
