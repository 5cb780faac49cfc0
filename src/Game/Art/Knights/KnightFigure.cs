/*
 * Hangs scene parts, a pet's item and a portrait on a KnightPlayer from outside, as extension
 * properties. Each property goes through Of, which keeps one Parts per knight in a weak table: the
 * entry lasts as long as the knight and does not keep it alive. Scene parts pass through Alive
 * when read, while the item and the portrait come back as they were stored.
 */
using System.Runtime.CompilerServices;

namespace Drumroad.Game.Art.Knights;

/// <summary>What shows a knight. The figure goes with its scene, the knight stays: a part that is gone reads as none.</summary>
public static class KnightFigure
{
    private static readonly ConditionalWeakTable<KnightPlayer, Parts> figures = [];

    extension(KnightPlayer knight)
    {
        public SceneObject? body { get => Alive(Of(knight).Body); set => Of(knight).Body = value; }
        public SceneObject? hair { get => Alive(Of(knight).Hair); set => Of(knight).Hair = value; }
        public SceneObject? face { get => Alive(Of(knight).Face); set => Of(knight).Face = value; }
        public SceneObject? glass { get => Alive(Of(knight).Glass); set => Of(knight).Glass = value; }
        public SceneObject? wing { get => Alive(Of(knight).Wing); set => Of(knight).Wing = value; }
        public SceneObject? weapon_R { get => Alive(Of(knight).RightWeapon); set => Of(knight).RightWeapon = value; }
        public SceneObject? weapon_L { get => Alive(Of(knight).LeftWeapon); set => Of(knight).LeftWeapon = value; }
        public SceneObject? pet { get => Alive(Of(knight).Pet); set => Of(knight).Pet = value; }
        /// <summary>The item whose pet is shown, or 0.</summary>
        public long myPetItemId { get => Of(knight).PetItem; set => Of(knight).PetItem = value; }
        public Texture? portraitTex { get => Of(knight).Portrait; set => Of(knight).Portrait = value; }
    }

    /// <summary>
    /// Creates an empty Parts on first use, even for a mere read, so the getters need no check for
    /// a missing entry.
    /// </summary>
    private static Parts Of(KnightPlayer knight) => figures.GetOrCreateValue(knight);

    /// <summary>
    /// The stored reference stays in Parts; just the answer becomes null.
    /// </summary>
    private static SceneObject? Alive(SceneObject? part) => part.IsAlive() ? part : null;

    private sealed class Parts
    {
        public SceneObject? Body, Hair, Face, Glass, Wing, RightWeapon, LeftWeapon, Pet;
        public long PetItem;
        public Texture? Portrait;
    }
}
