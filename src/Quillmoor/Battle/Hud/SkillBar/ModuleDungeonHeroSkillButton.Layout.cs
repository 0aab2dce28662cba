/*
 * Builds the object tree of a skill button and fills the button's fields on the way, so that its
 * other methods find their sprites and gauges. The face carries the input and the marks; the
 * gauges hang beside it under the same contents.
 */
namespace Quillmoor;

public sealed partial class ModuleDungeonHeroSkillButton
{
    public const string Template = "UI2/Window/N09.HeroSkillButton";

    private const string EmptySprite = "slot-empty";
    private const int Size = 104, FaceSize = 92, FaceY = 17, RingSize = 128, MarkSize = 34, Corner = 40, GraveSize = 72, LockSize = 42, LockY = 22;
    private const int HealthHeight = 10, HealthY = -44, ManaY = -60, BuffSize = 26, BuffY = -32;
    /// <summary>
    /// Top is 17 + 61 = 78 and Bottom is -60 - 10 = -70, the span from the ring to below the mana
    /// row.
    /// </summary>
    private const float RingGlow = 6, Top = FaceY + (RingSize - RingGlow) / 2f, Bottom = ManaY - HealthHeight;
    private const float EmptyAlpha = .35f;

    [Layout(Template)]
    private static SceneObject Layout()
    {
        ModuleDungeonHeroSkillButton button = new();
        // Button and input control refer to each other, so the control is made before the tree
        // that takes it in.
        button.UserInputControl = new() { SkillButton = button };
        button.HeroFaceIcon = new() { Width = FaceSize, Height = FaceSize };
        SceneObject face = Kit.Picture("Button", EmptySprite, Size).At(0, FaceY).Into(out button.ButtonWidget).With(
            new SceneObject("Face", 0, 1) { button.HeroFaceIcon },
            Kit.Picture("Dimmed", "white", FaceSize, color: Hue.Ink.WithAlpha(0)).Into(out button.BlockedVeil),
            Kit.Picture("Frame", width: Size).Into(out button.FrameSprite),
            Kit.Picture("Ready", "slot-chosen", RingSize).Taken(out button.ReadyRing).Hidden(),
            Kit.Picture("Blocked", "lock_gold", LockSize, color: Color.White.WithAlpha(0)).At(Corner, LockY).Into(out button.SkillBlockedSprite),
            Kit.Picture("Class", width: MarkSize).At(-Corner, Corner).Into(out button.ClassIcon).Taken(out button.ClassIconGroup),
            Kit.Picture("Rested", "bed", BuffSize).At(-Corner, Corner - MarkSize).Taken(out button.HasBedroomBuffIcon).Hidden(),
            AggroPointUIControl.Build(out button.AggroUIControl).At(Corner, Size / 2).Taken(out button.AggroNotiObject),
            BuffIconGroupControl.Build("Buffs", BuffSize, out button.BuffIconController).At(0, BuffY),
            Kit.Picture("Grave", "gravestone", GraveSize).Into(out button.DeathNotiIcon).Hidden(),
            Kit.Picture(UISkillButtonEffectProcedure.FakeSpriteName, "FakeSpriteForEffect").Into(out Sprite effectPlace));
        effectPlace.Depth = 1;
        button.ButtonContents = Kit.Group("Contents",
            face.With(new TouchBox()).With(button.UserInputControl),
            Kit.Group("Gauges",
                Kit.Gauge("Health", ManaGauge.Width, HealthHeight, Hue.Leaf).At(0, HealthY).Into(out button.HPGauge),
                Kit.Group("Mana").At(0, ManaY).With(new ManaGaugePrefabGenerator { UIBase = button })).Taken(out button.GaugeGroup));
        return Kit.Group("HeroSkillButton", button.ButtonContents).With(button)
            .With(new LitAsOne { Extent = new(0, (Top + Bottom) / 2, RingSize - RingGlow, Top - Bottom) });
    }
}
