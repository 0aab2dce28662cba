/*
 * Casts a ray at the registered colliders, each of which tests itself through Collider.Hits, and
 * leaves the hits sorted in the caller's list.
 */
namespace Hearth;

public readonly record struct Hit(Collider Collider, Vector3 Point, float Distance);

public static class Picking
{
    private static readonly Comparison<Hit> NearFirst = (a, b) => a.Distance.CompareTo(b.Distance);

    /// <summary>Everything along a ray, near to far.</summary>
    public static void Along(in Ray ray, float distance, List<Hit> hits, uint layers = Layers.All)
    {
        hits.Clear();
        SceneObject.StepAside();
        foreach (Collider collider in Collider.All)
        {
            // The layer number picks one bit of the mask: a collider on layer 3 needs the bit
            // worth 8.
            if (!collider.Enabled || !collider.ActiveInTree || (layers & 1u << collider.Owner.Layer) == 0) continue;
            if (collider.Hits(ray, out float at, out Vector3 point) && at <= distance) hits.Add(new(collider, point, at));
        }

        SceneObject.StepHome();
        hits.Sort(NearFirst);
    }
}
