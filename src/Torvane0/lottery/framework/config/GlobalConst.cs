/*
 * Builds resource paths from nested constants, so that changing a Root moves the paths derived
 * from it. Values that name a folder below a root end in a slash and are meant to have an asset
 * name appended; the four ResourceRoot names have none, and a few entries name a single asset.
 * Being constants, they are copied into the assemblies that use them, which must be rebuilt after
 * a change.
 */
namespace Fenmoor.Shared.Config;

/// <summary>The resource folders that the framework offers to the features built on it.</summary>
public static class GlobalConst
{
    public static class ResourceRoot
    {
        public const string AssetBundle = "AssetBundle";
        public const string BuiltIn = "BuiltIn";
        public const string Encrypt = "Encrypt";
        public const string WorkSpace = "WorkSpace";
    }

    /// <summary>
    /// The first four entries repeat the ResourceRoot names, so a rename there reaches both places.
    /// </summary>
    public static class ResourceData
    {
        public const string AssetBundlePath = ResourceRoot.AssetBundle;
        public const string BuiltInPath = ResourceRoot.BuiltIn;
        public const string EncryptPath = ResourceRoot.Encrypt;
        public const string WorkSpace = ResourceRoot.WorkSpace;
        public const string SePath = "Audio/SE/";
        public const string BgmPath = "Audio/BGM/";

        /// <summary>
        /// These lists hold complete asset paths, not folders. They are static readonly because a
        /// collection cannot be a constant.
        /// </summary>
        public static readonly IReadOnlyList<string> WorkSpaceResources = [];
        public static readonly IReadOnlyList<string> BuiltInResources = ["Prefab/Ingame/Map/Tutorial_Map_01"];
        public static readonly IReadOnlyList<string> EncryptResources = ["Prefab/Ingame/Enemy/em_001"];

        public static class Animation
        {
            public const string Root = "Animation/";
            public const string Map = Root + "Map/";
            public const string Enemy = Root + "Enemy/";
        }

        public static class Prefab
        {
            public const string Root = "Prefab/";
            public const string Chara = Root + "Chara/";
            public const string Map = Root + "Map/";
            public const string Item = Root + "Item/";
            public const string MapCommon = Root + "MapCommon/";

            public static class InGame
            {
                /// <summary>
                /// Root must be qualified here: the inner constant hides the outer one, and a bare
                /// Root would refer to itself and not compile. The result is "Prefab/InGame/".
                /// </summary>
                public const string Root = Prefab.Root + "InGame/";
                public const string PieceBase = Root + "PieceBase/";
                public const string Wall = Root + "Wall/";
                public const string Tile = Root + "Tile/";
                public const string BlockLine = Root + "BlockLine/";
            }

            public static class Effect
            {
                public const string Root = Prefab.Root + "Effect/";
            }

            public static class Piece
            {
                /// <summary>
                /// Gives "Prefab/Piece/"; the Sprite, Texture and Material classes each have a
                /// Piece folder of their own under another root.
                /// </summary>
                public const string Root = Prefab.Root + "Piece/";
                public const string Gimmick = Root + "Gimmick/";
                public const string Special = Root + "Special/";
                public const string Boss = Root + "Boss/";
            }

            public static class UI
            {
                public const string Root = Prefab.Root + "UI/";
                /// <summary>
                /// Root is now the one of UI, so this is "Prefab/UI/InGame/", not the
                /// "Prefab/InGame/" of the InGame class.
                /// </summary>
                public const string InGame = Root + "InGame/";
                public const string Popup = Root + "Popup/";
            }
        }

        public static class Sprite
        {
            public const string Root = "Sprite/";
            public const string Piece = Root + "Piece/";
            public const string Interior = Root + "Interior/";
            /// <summary>
            /// Names one asset, "Sprite/Piece/piece_g/piece_g", so nothing is to be appended.
            /// </summary>
            public const string PieceGimmick = Piece + "piece_g/piece_g";
            public const string Tutorial = Root + "Tutorial/Image/";
        }

        /// <summary>
        /// Has no Root to build on, so each path spells out "Texture/" and a move of that folder
        /// means editing them all.
        /// </summary>
        public static class Texture
        {
            public const string CharaThumb = "Texture/CharaThumb/";
            public const string InteriorThumb = "Texture/InteriorThumb/";
            public const string SpecialGuestThumb = "Texture/SpecialGuest/";
            public const string Piece = "Texture/Piece/";
            public const string Tile = "Texture/Tile/";
            public const string Icon = "Texture/Icon/";
        }

        public static class Material
        {
            public const string Root = "Material/";
            public const string Map = Root + "Map/";
            public const string Piece = Root + "Piece/";
            /// <summary>
            /// A complete asset path without a closing slash, unlike the folders above it.
            /// </summary>
            public const string GrayScale = Root + "GrayScale/grayscale_mat";
        }

        public static class Movie
        {
            public const string Root = "Movie/";
            public const string Tutorial = Root + "Tutorial/";
        }
    }
}
