namespace Quillmoor;

[Awaits("Actors")]
public static class EffectProcedure
{
    public static void CreateLevelUpEffect(Vector3 position) { }

    public static void CreateTouchEffect(Vector3 position) { }
}
