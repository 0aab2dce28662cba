namespace Quillmoor;

/// <summary>The anvil, which glows hotter with each blow.</summary>
public sealed class BlacksmithRoom_01_ActorAnvilControl(BlacksmithRoom_01_Actor room)
{
    /// <summary>From cool to hottest.</summary>
    private static readonly string[] TextureNames =
    [
        "BlacksmithRoom_01_Anvil", "BlacksmithRoom_01_Anvil_Hot_00", "BlacksmithRoom_01_Anvil_Hot_01", "BlacksmithRoom_01_Anvil_Hot_02",
        "BlacksmithRoom_01_Anvil_Hot_03",
    ];

    private readonly SceneObject anvil = room.Owner.FindObject("Bone_Anvil") ?? room.Owner;
    private readonly MeshBody? anvilMeshRenderer = room.Owner.FindObject("BlacksmithRoom_01_Anvil2")?.Get<MeshBody>();
    private readonly List<Texture?> anvilHotTextures = [];

    /// <summary>The icons of a scene stand above it.</summary>
    public SceneObject AnvilTop { get; } = room.Owner.FindObject("BlacksmithRoom_01_Anvil3") ?? room.Owner;

    public bool AnvilHotTexturesLoadDone { get; private set; }

    public IEnumerator<Wait> SetAnvilHotTextures()
    {
        foreach (string name in TextureNames)
        {
            TextureContainer loaded = new();
            yield return Wait.For(Game.TextureResourceManager.GetTextureCoroutine(loaded, name));
            anvilHotTextures.Add(loaded.Texture);
            if (anvilHotTextures.Count == 1) SetAnvilHot(0);
        }

        AnvilHotTexturesLoadDone = true;
    }

    /// <summary>0 cools it down; a blow throws sparks.</summary>
    public void SetAnvilHot(int hitCount)
    {
        int heat = Math.Clamp(hitCount, 0, TextureNames.Length - 1);
        if (anvilHotTextures.ElementAtOrDefault(heat) is { } texture) anvilMeshRenderer?.Material.Texture = texture;
        if (heat > 0) room.CreateAnvilHitEffect(anvil);
    }

    /// <summary>The puff in which the rewards appear.</summary>
    public void AfterAnvilHot() => EffectProcedure.CreateDisappearEffect(anvil.Position);
}
