namespace Quillmoor;

[Awaits("Combat")]
public static class UISkillButtonEffectProcedure
{
    /// <summary>Hangs a common effect on the button, with a <see cref="UIEffectRenderQControl"/> that follows its "FakeSpriteForEffect".</summary>
    public static SceneObject? CreateSkillButtonEffect(SceneObject button, string pathName) => null;
}
