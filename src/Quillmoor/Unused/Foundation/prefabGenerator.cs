namespace Quillmoor;

/// <summary>Scatters copies of a template around its object, one after the other, like a rain of meteors.</summary>
public sealed class prefabGenerator : SceneComponent
{
    public SceneObject meteo;
    public int spawnCount = 1;
    public float spawnStartDelay = 2, spawnBetweenDelay = .1f;

    /// <summary>How far a copy may lie to either side, and by how many degrees it may be turned.</summary>
    public Vector3 range = Vector3.One, rotCur;

    protected override void Started() => Run(Spawn());

    private static Vector3 Within(Vector3 reach)
    {
        Random chance = Game.RandomGenerator;
        return reach * (new Vector3(chance.NextSingle(), chance.NextSingle(), chance.NextSingle()) * 2 - Vector3.One);
    }

    private IEnumerator<Wait> Spawn()
    {
        yield return Wait.Seconds(spawnStartDelay);
        for (; spawnCount >= 1; spawnCount--)
        {
            SceneObject copy = meteo.Clone();
            copy.Position = Owner.Position + Within(range);
            copy.Angles = Within(rotCur);
            copy.Active = true;
            yield return Wait.Seconds(spawnBetweenDelay);
        }
    }
}
