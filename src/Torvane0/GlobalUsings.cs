// Libraries, the engine and the UI kit
global using System.Numerics;
global using R3;
global using Torvane0.Engine;
global using Torvane0.Realtime;
global using static Torvane0.UI.Kit;

// Core and its helpers
global using Torvane0.Audio;
global using Torvane0.Audio.Extension;
global using Torvane0.Common;
global using Torvane0.Common.Angle;
global using Torvane0.Common.Animator;
global using Torvane0.Common.BaseAnimator;
global using Torvane0.Common.Enum;
global using Torvane0.Core;
global using Torvane0.Debugging;
global using Torvane0.Dispatchers;
global using Torvane0.Extension.ArrayExtension;
global using Torvane0.Extension.BigIntegerExtension;
global using Torvane0.Extension.Buttons;
global using Torvane0.Extension.CommonExtension;
global using Torvane0.Extension.DayOfWeekExtension;
global using Torvane0.Extension.Enums.AuraExt;
global using Torvane0.Extension.Enums.Directions;
global using Torvane0.Extension.GameObjectEx;
global using Torvane0.Extension.ObjectToNumber;
global using Torvane0.Extension.SliderExtension;
global using Torvane0.Extension.SpriteExtension;
global using Torvane0.Extension.TaskChallengeExtension;
global using Torvane0.Extension.TextureExtension;
global using Torvane0.Extension.Toggles;
global using Torvane0.Extension.Transforms;
global using Torvane0.PrefabUtil;
global using Torvane0.Utils.CommonUtil.WaitForAnimation;
global using Torvane0.Utils.StringUtil;
global using Torvane0.Utils.UiUtil;

// Network and assets
global using Torvane0.AddressablesExtension;
global using Torvane0.AssetBundle.Runtime;
global using Torvane0.AssetBundle.Runtime.IsBuiltin;
global using Torvane0.AssetBundle.Runtime.Service;
global using Torvane0.Json;
global using Torvane0.Net;
global using Torvane0.Plugins;
global using Torvane0.Plugins.Network;

// Rows and rules
global using Torvane0.Database;
global using Torvane0.Database.DTO;
global using Torvane0.Database.Extension;
global using Torvane0.Database.Extension.Challenge;
global using Torvane0.Database.ParseManager;
global using Torvane0.Database.ResourceLoad;
global using Torvane0.Database.Service;
global using Torvane0.Database.Service.Reward;
global using Torvane0.Service;

// Screens and rewards
global using Torvane0.Ad;
global using Torvane0.Attack.Main.Idle;
global using Torvane0.Attack.Main.Party;
global using Torvane0.Attack.Main.Party.Popup;
global using AttackProgressView;
global using Torvane0.Gather;
global using Torvane0.Gather.Bonus;
global using Torvane0.Gather.Popup;
global using Torvane0.Jump;
global using Torvane0.Outgame;
global using Torvane0.Outgame.BattlePass;
global using Torvane0.Outgame.Challenge;
global using Torvane0.Outgame.Gather;
global using Torvane0.Outgame.Gather.PopupConfirm;
global using Torvane0.Outgame.GatiBattle;
global using Torvane0.Outgame.Popup;
global using Torvane0.Outgame.SkinShop;
global using Torvane0.Rewards;
global using Torvane0.Run.Ingame;
global using Torvane0.Run.Outgame;
global using Torvane0.UI;

// Online play and the match
global using Torvane0.Ingame;
global using Torvane0.Ingame.Gimmick;
global using Torvane0.Ingame.Grid;
global using Torvane0.Ingame.IngameData;
global using Torvane0.Ingame.IngameSpin;
global using Torvane0.Ingame.Result;
global using Torvane0.Ingame.Weather;
global using Torvane0.Mode3D;
global using Torvane0.Online;
global using Torvane0.Ostrel.PhotonMatchingAgent.Script;
global using Torvane0.Ostrel.PhotonMatchingAgent.Script.Dto;

// The lottery, whose own framework is imported only where it is used
global using Torvane0.Outgame.Lottery;
