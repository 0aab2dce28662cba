namespace Quillmoor;

public sealed partial class GameInstance
{
    public AssetResourceLoader AssetResourceLoader { get; private set; }
    public TextureResourceCacheRemoveReservationPool TextureResourceCacheRemoveReservationPool { get; private set; }
    public TextureResourceAllocationPendingList TextureResourceAllocationPendingList { get; private set; }
    public PrefabResourceManager PrefabResourceManager { get; private set; }
    public MaterialResourceManager MaterialResourceManager { get; private set; }
    public AudioClipResourceManager AudioClipResourceManager { get; private set; }
    public FaceIconTextureResourceManager FaceIconTextureResourceManager { get; private set; }
    public SkillIconTextureResourceManager SkillIconTextureResourceManager { get; private set; }
    public ItemIconTextureResourceManager ItemIconTextureResourceManager { get; private set; }
    public TextureResourceManager TextureResourceManager { get; private set; }
    public CountryFlagTextureResourceManager CountryFlagTextureResourceManager { get; private set; }
    public GuildLogoTextureResourceManager GuildLogoTextureResourceManager { get; private set; }
    public AnimResourceManager AnimResourceManager { get; private set; }
}
