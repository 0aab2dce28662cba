namespace Quillmoor;

public static class UISkillButtonEffectProcedure
{
    public const string FakeSpriteName = "FakeSpriteForEffect";

    /// <summary>Hangs a common effect on the button, to be drawn in the place of its marker sprite.</summary>
    public static SceneObject? CreateSkillButtonEffect(SceneObject button, string pathName)
    {
        if (Game.CommonEffectManager.GetEffect(pathName) is not { } effect) return null;
        effect.GetOrAdd<UIEffectRenderQControl>().SetFakeSprite(button.FindObject(FakeSpriteName)?.Get<Sprite>());
        CommonProcedure.SetParentWithoutRotation(button, effect);
        effect.LocalScale = new(InterfaceRoot.UnitsPerWorldUnit);
        return effect;
    }
}
