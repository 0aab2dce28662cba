/*
 * Shows one kind of dungeon at a time and opens the world map on a tap. StartChild finds the
 * glows, effect bases and frame, creates the wormhole and then selects the normal dungeon.
 * SetDungeonAs switches the parts and colours, while OpenWormHole and CloseWormHole share a use
 * count that decides when the effects play. Parts missing from the model stay null and are passed
 * over.
 */
namespace Quillmoor;

/// <summary>The floor through which parties leave. Its colours tell which kind of dungeon it leads to.</summary>
public sealed class DungeonGate_01_Actor : InnRoomActor
{
    public const int NormalDungeonIndex = 0, InfiniteDungeonIndex = 1, RaidDungeonIndex = 2, DungeonTypeCount = 3;

    /// <summary>
    /// Indexed by the dungeon type constants, so the rows must keep their order.
    /// </summary>
    private static readonly (Color Frame, Color MainLight)[] Colors =
    [
        (ClientConstants.NormalDungeonWormHoleFrameOutlineColor, ClientConstants.NormalDungeonWormHoleEffectMainLightColor),
        (ClientConstants.InfiniteDungeonWormHoleFrameOutlineColor, ClientConstants.InfiniteDungeonWormHoleEffectMainLightColor),
        (ClientConstants.RaidDungeonWormHoleFrameOutlineColor, ClientConstants.RaidDungeonWormHoleEffectMainLightColor),
    ];

    private readonly SceneObject?[] floorGlows = new SceneObject?[DungeonTypeCount];
    private readonly SceneObject?[] wormHoleEffectBases = new SceneObject?[DungeonTypeCount];
    private MeshBody? wormHoleFrame;
    private Effect? wormHoleEffect, wormHoleEffectMainLight;

    /// <summary>How many hold the wormhole open.</summary>
    public int WormHoleUseCount { get; private set; }

    public void SetDungeonAsNormalDungeon() => SetDungeonAs(NormalDungeonIndex);

    public void SetDungeonAsRaidDungeon() => SetDungeonAs(RaidDungeonIndex);

    public void SetDungeonAs(int typeIndex)
    {
        // Puts out all kinds first, so that just the chosen one is lit. The index must be from 0
        // to 2, or the array access throws.
        DeactiveDungeonEffects();
        floorGlows[typeIndex]?.Active = true;
        wormHoleEffectBases[typeIndex]?.Active = true;
        wormHoleFrame?.Material.Tint = Colors[typeIndex].Frame;
        ChangeWormHoleColor(typeIndex);
    }

    /// <summary>A glow hangs below its place, so it stays dark when the floor comes into view again.</summary>
    public void DeactiveDungeonEffects()
    {
        foreach (SceneObject? part in floorGlows.Concat(wormHoleEffectBases)) part?.Active = false;
    }

    public void ChangeWormHoleColor(int typeIndex)
    {
        // The wormhole itself is tinted with an alpha of 1, while its light keeps the alpha of the
        // colour.
        wormHoleEffect?.Tint = Colors[typeIndex].MainLight.WithAlpha(1);
        wormHoleEffectMainLight?.Tint = Colors[typeIndex].MainLight;
    }

    public void OpenWormHole()
    {
        // The first user starts the effects, and later ones just add to the count. After two
        // opens, one close leaves 1 and the wormhole stays open, and the second close stops it.
        if (WormHoleUseCount++ > 0) return;
        wormHoleEffect?.Play();
        wormHoleEffectMainLight?.Play();
    }

    public void CloseWormHole()
    {
        // A close without an open leaves the count at 0, so the next open still starts the
        // effects.
        WormHoleUseCount = Math.Max(0, WormHoleUseCount - 1);
        if (WormHoleUseCount > 0) return;
        wormHoleEffect?.Stop();
        wormHoleEffectMainLight?.Stop();
    }

    public override void OnFirstAppeared(ScreenType firstScreen)
    {
        if (Clips.Has(IdleClip)) BlendAnimation(IdleClip);
    }

    protected override void OnFlagClicked()
    {
        SwingLevelFlagImmediately();
        ShowWorldMap();
    }

    /// <summary>The portal.</summary>
    protected override void OnUIButton1Clicked()
    {
        // The portal does not react during an emergency. The flag has no such test.
        if (!MainTopPanel.Instance.EmergencyController.IsRunning) ShowWorldMap();
    }

    /// <summary>
    /// Empty on purpose of the override: the base class's answer to this button does not run here.
    /// </summary>
    protected override void OnUIButton2Clicked() { }

    protected override void StartChild()
    {
        base.StartChild();
        AddEffectsAt("Fire_01", EffectProcedure.CreateDungeonGateFire);
        AddEffectsAt("Fire_02", EffectProcedure.CreateDungeonGateFire);
        for (int kind = 0; kind < DungeonTypeCount; kind++)
        {
            // Names count from 1 and kinds from 0, so kind 2 takes WormHole_03 and
            // DungeonGateGlow_03.
            wormHoleEffectBases[kind] = Owner.FindObject($"WormHole_0{kind + 1}");
            floorGlows[kind] = Owner.FindObject($"DungeonGateGlow_0{kind + 1}");
            if (floorGlows[kind] is { } place && EffectProcedure.CreateDungeonGateFloorGlow(this, place, kind) is { } glow) AddOwnEffect(glow);
        }

        wormHoleFrame = Owner.FindObject("Portal_01")?.Get<MeshBody>();
        CreateWormHole();
        // Comes last, because it lights and tints what the lines above have found or created.
        SetDungeonAsNormalDungeon();
    }

    /// <summary>Where parties come out, and where a swipe leads, too.</summary>
    private static void ShowWorldMap()
    {
        // Does nothing without a view controller or while a change of view is under way.
        if (MainViewTargetGroupController.Instance is { IsViewChanging: false } views) views.ChangeViewTo(ScreenType.ScenarioDungeon);
    }

    private void CreateWormHole()
    {
        // Without this point both effects stay null, and opening or closing merely changes the
        // count.
        if (Owner.FindObject("Dummy_Portal_Com") is not { } place) return;
        wormHoleEffect = EffectProcedure.CreateWormHole(this, place);
        wormHoleEffectMainLight = wormHoleEffect?.Owner.FindObject("LightMain")?.Get<Effect>();
        wormHoleEffect?.Clear();
        wormHoleEffectMainLight?.Clear();
    }
}
